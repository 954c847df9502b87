import type { Mode } from './purchaseButtons'
import type { DetailInfo } from '@/api/records/goodsDetail'
import { getActivityName } from '../goods/activities'
import { choosesNothing, hasOwnButton } from './sale'

/** A tap on a goods' cart button puts one into the cart, or opens the goods' page; otherwise the purchase sheet. */
type Way = 'cart' | 'page'

/** What differs between the places from whose lists buyers add goods. */
export interface QuickAddRules {
  /** By the type of goods, whatever there is to choose. */
  always: Partial<Record<number, Way>>
  /** By the type of goods when there is nothing to choose, unless the shop wants the sheet for all. */
  plain: Partial<Record<number, Way>>
  /** Goods whose price an activity changes; their page explains it. */
  inActivity?: Way
  /** What the sheet is for. */
  sheet: Mode
}

/** Where buyers already stand before their cart: it, quick buys, packages and trade-ins. */
const cart: QuickAddRules = { always: { 3: 'page', 8: 'page' }, plain: {}, sheet: 'add' }
/** Another option for a line of the cart. */
const reelect: QuickAddRules = { ...cart, plain: { 1: 'page', 2: 'page' } }
const page: QuickAddRules = { ...cart, inActivity: 'page', sheet: 'spec' }
const home: QuickAddRules = { ...page, plain: { 0: 'cart', 1: 'page', 2: 'page', 9: 'cart' } }
const goodsList: QuickAddRules = { ...home, always: { 3: 'page', 5: 'page', 6: 'page', 8: 'page' } }
const category: QuickAddRules = { ...goodsList, plain: { ...goodsList.plain, 13: 'cart' } }

export const quickAddRules = { home, page, goodsList, category, cart, reelect }

export function quickWay(detail: DetailInfo, { always, plain, inActivity }: QuickAddRules, wantsSheet: boolean): Way | 'sheet' {
  const { goods } = detail.data
  const kind = getActivityName(detail.activity)
  if (hasOwnButton(goods)) return 'page'
  return (kind && kind !== 'fullReduce' ? inActivity : undefined)
    ?? always[goods.type]
    ?? (wantsSheet || !choosesNothing({ detail }) ? undefined : plain[goods.type])
    ?? 'sheet'
}
