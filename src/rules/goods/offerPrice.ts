import type { Activities, ActivityKind, GoodsActivity } from '@/api/records/activity'
import type { Goods } from '@/api/records/goods'
import { priceRange } from './priceRange'

/** What prices depend on; a chosen option can stand in for its goods. */
export type OfferedGoods = Pick<Goods, 'price' | 'min_price' | 'max_price' | 'original_price' | 'stock' | 'has_option'>

/** Outside of activities. Lists have one price also for goods with options. */
export function usualPrice({ price, min_price, max_price, has_option }: OfferedGoods) {
  return has_option && max_price ? priceRange(min_price, max_price) : price
}

/** Groups of several sizes, each with a price of its own. */
export const isLadder = (kind: ActivityKind, { inner_type }: GoodsActivity) => kind === 'groups' && inner_type === '1'

const takesDeposit = ({ presell_type }: GoodsActivity) => presell_type === '0'

/** The price that an activity names; a full reduction and a presale with a deposit name none. */
function ownPrice({ has_option }: OfferedGoods, kind: ActivityKind, activity: GoodsActivity) {
  const { activity_price, price_range: { min_price, max_price }, goods_info } = activity
  if (kind === 'fullReduce' || takesDeposit(activity)) return
  if (has_option || isLadder(kind, activity)) return min_price && priceRange(min_price, max_price)
  return kind === 'presell' ? goods_info.front_money : activity_price ?? goods_info.activity_price ?? goods_info.price
}

export function offerPrice(goods: OfferedGoods, { member_price }: Activities, kind: ActivityKind, activity: GoodsActivity) {
  const forMembers = kind !== 'presell' || activity.member_price ? member_price : undefined
  return ownPrice(goods, kind, activity) ?? forMembers ?? usualPrice(goods)
}

/** What a presale takes first, and what that counts for when the rest is paid. */
export function depositOf({ has_option }: OfferedGoods, activity: GoodsActivity) {
  if (!takesDeposit(activity)) return
  const { price_range: { min_price = '0', max_price, min_price_deduct = '0' }, goods_info: { front_money = '0', front_money_deduct = '0' } } = activity
  return has_option ? { pay: priceRange(min_price, max_price), counts: min_price_deduct } : { pay: front_money, counts: front_money_deduct }
}

/** Beside these stands the price at which the goods can be had alone; beside others the list price. */
const besideNormal: ActivityKind[] = ['groups', 'groupsRebate', 'groupsFission', 'workDiscount']

/** What the goods costs without the activity; with options, the cheapest of them. */
export function priceBeside(goods: OfferedGoods, activities: Activities, kind: ActivityKind) {
  const [own, ofOptions] = besideNormal.includes(kind) ? ['min_price', 'min_normal_price'] as const : ['original_price', 'min_original_price'] as const
  const cheapest = activities[kind]?.price_range[ofOptions] ?? activities.preheat_activity?.price_range[ofOptions]
  return (goods.has_option && cheapest) || goods[own]
}
