import type { Reader, ReadFields, Reads, Sent } from '@/common/read'
import { flag, listOf, number, record, shaped, text } from '@/common/read'
import { cartShops } from './cart'
import { cartGoods, cartUnit } from './cartLine'

const unit = {
  ...cartUnit,
  /** The shop wants more of it. */
  number_limit_error: flag,
}

const option = shaped(record({ ...unit, cart_id: text, option_id: text, option_title: text, thumb: text }), ({ cart_id, ...option }) => ({ id: cart_id, ...option }))
/** What can be had of a goods without options. */
const single = shaped(record({ ...unit, id: text }), unit => ({ ...unit, option_id: '0', option_title: '单规格', thumb: '' }))
/** One option of a wholesale goods, with its number. */
export interface WholesaleUnit extends Reads<typeof option> {}

const { is_reelect, buy_perm, stock } = cartUnit

const goods = record({
  ...cartGoods,
  /** Of the goods as a whole. */
  is_reelect,
  buy_perm,
  stock,
  has_option: flag,
  options: listOf(option),
  wholesale_number_limit: number,
  /** Its minimum can be reached together with other goods. */
  wholesale_mix: flag,
  wholesale_mix_status: text,
  wholesale_mix_number: number,
  wholesale_one_lot: shaped(number, lot => lot || 1),
})

export interface WholesaleLine extends Omit<Reads<typeof goods>, 'options'> { units: WholesaleUnit[] }

const wholesaleLine: Reader<WholesaleLine, Sent<typeof goods> & Sent<typeof single>> = value => {
  const { options, ...line } = goods(value)
  return { ...line, units: line.has_option ? options : [single(value)] }
}

/** The wholesale list as the server tells it. */
export const wholesaleList = {
  list: cartShops(wholesaleLine),
  /** Kinds and pieces that are selected, and what they cost. */
  selected_goods: number,
  selected_num: number,
  all_selected: flag,
  total_price: number,
  /** Less is selected than the shop sells at once. */
  number_limit_error: flag,
}
export interface WholesaleList extends ReadFields<typeof wholesaleList> {}
