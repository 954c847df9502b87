import { LOCAL_LIFE } from '../order/orderFacts'

/** Goods and medicine. */
const FETCHED = [0, 9]

/** What the place is called where goods of these types are handed out, or used. */
export function pointWord(types: number[]) {
  if (types.every(type => LOCAL_LIFE.includes(type))) return '门店'
  return types.every(type => FETCHED.includes(type)) ? '自提点' : '核销点'
}

/** How far a point is, from metres; nothing while the buyer's place isn't known. */
export function distanceLabel(metres: number) {
  if (metres < 0) return ''
  if (metres < 100) return '<100m'
  return metres > 100000 ? '>100km' : `${metres / 1000}km`
}
