/*
 * Holds the activities of the mall and tells which of them a goods takes part in. activitiesOf
 * selects by goods id and end time, partOf shapes each entry, and timesOf adds its times. Windows
 * are stored as hours relative to now and converted on each call, so an activity keeps its
 * distance from the present however long the server runs.
 */
import type { Product } from './goods'
import type { ActivityKind, activities as goodsActivities, goodsActivity } from '@/api/records/activity'
import type { Sent } from '@/common/read'
import { hoursFromNow } from '../server/time'

export interface Activity {
  id: string
  kind: ActivityKind
  title: string
  /** Hours from now, before now when negative. */
  from: number
  /**
   * At 0 or below the activity is over, and activitiesOf leaves it out, as with activity 12 and
   * its -2.
   */
  to: number
  /** The price of each goods in the activity, by goods id. */
  prices: Record<string, number>
  /**
   * Fields that come with the kind of activity. partOf spreads them last, so they win over what it
   * works out: the inner_type '1' of activity 4 replaces the '0' for groups with options.
   */
  rest?: Sent<typeof goodsActivity>
}

export const activities: Activity[] = [
  { id: '1', kind: 'seckill', title: '整点秒杀', from: -2, to: 26, prices: { 105: 29.9, 201: 69, 301: 68, 406: 129 } },
  { id: '2', kind: 'seckill', title: '明日预告', from: 3, to: 27, prices: { 302: 49.9, 601: 59, 802: 59 } },
  { id: '3', kind: 'groups', title: '三人拼团', from: -48, to: 72, prices: { 202: 19.9, 303: 29.9, 701: 49 }, rest: { inner_type: '0', rules: { success_num: 3 } } },
  { id: '4', kind: 'groups', title: '阶梯团', from: -48, to: 72, prices: { 310: 39.9 }, rest: { inner_type: '1', rules: { success_num: { 1: 3, 2: 5, 3: 10 } } } },
  { id: '5', kind: 'groupsRebate', title: '拼团返利', from: -24, to: 96, prices: { 204: 48, 308: 99 }, rest: { inner_type: '0', rules: { success_num: 3, rebate_type: '2', rebate_balance: { 204: { value: 5, type: '1' }, 308: { value: '10.00', type: 0 } } } } },
  { id: '6', kind: 'groupsFission', title: '拼团免单', from: -24, to: 96, prices: { 304: 49, 805: 65 }, rest: { rules: { success_num: 5 } } },
  { id: '7', kind: 'presell', title: '中秋预售', from: -72, to: 120, prices: { 205: 20 }, rest: { presell_type: 0 } },
  { id: '8', kind: 'presell', title: '蟹季预售', from: -72, to: 120, prices: { 307: 368 }, rest: { presell_type: 1 } },
  { id: '9', kind: 'fullReduce', title: '居家满减', from: -240, to: 240, prices: { 401: 0, 402: 0, 404: 0, 502: 0, 504: 0 }, rest: { rules: { type: '1', preferential_rules: [{ condition: '99', value: '10' }, { condition: '199', value: '30' }] } } },
  { id: '10', kind: 'workDiscount', title: '群友价', from: -24, to: 240, prices: { 602: 99 }, rest: { inner_type: 0 } },
  { id: '11', kind: 'periodicBuy', title: '鲜果周期购', from: -240, to: 2400, prices: { 306: 72 } },
  { id: '12', kind: 'seckill', title: '昨日秒杀', from: -50, to: -2, prices: { 305: 29.9, 404: 9.9 } },
]

/** What a member gets in any case, by goods id. */
export const benefits: Record<string, Sent<typeof goodsActivities>> = {
  102: { member_price: '118.00' },
  503: { member_price: 149 },
  206: { commission: '4.20' },
  506: { commission: 8.8, integral_commission: 10 },
}

/** The times as the server tells them. */
export function timesOf({ from, to }: Activity) {
  // Both times come from the same offsets that decide the preheat flag: activity 2 starts in 3
  // hours and gets '1', activity 1 started 2 hours ago and gets '0'.
  return {
    start_time: hoursFromNow(from),
    end_time: hoursFromNow(to),
    is_preheat: from > 0 ? '1' : '0',
  }
}

/** What lists tell of a goods in an activity. */
export function partOf(activity: Activity, { id, price, original_price, stock, sales, options }: Product): Sent<typeof goodsActivity> {
  // A tenth of the sales counts as sold in the activity and is added back to the stock for
  // original_stock: with 126 sales and a stock of 50, that is 13 sold and 63 to begin with.
  const { kind, prices, rest } = activity
  // The goods must have a price in this activity, or toFixed would throw; activitiesOf has made
  // sure of it. A price of 29.9 becomes '29.90'.
  const own = prices[id]!.toFixed(2)
  // Activity 7 has presell_type 0 and a price of 20, so its price_range gets a min_price_deduct of
  // 40. Activity 8 has presell_type 1; the false that results spreads to nothing, and the field is
  // absent.
  const deposit = kind === 'presell' && rest?.presell_type === 0
  return {
    id: activity.id,
    ...timesOf(activity),
    activity_price: own,
    price_range: { min_price: own, min_original_price: original_price.toFixed(2), min_normal_price: price.toFixed(2), ...(deposit && { min_price_deduct: prices[id]! * 2 }) },
    goods_info: kind === 'presell' ? { front_money: own, front_money_deduct: prices[id]! * 2, presell_stock: 66 } : [{ activity_price: own }],
    activity_sales: Math.round(sales / 10),
    original_stock: stock + Math.round(sales / 10),
    ...(options.length && kind === 'groups' && { inner_type: '0' }),
    ...rest,
  }
}

/** A goods' entries by activity; like a real answer, an empty list when it has none. */
export function activitiesOf(product: Product): Sent<typeof goodsActivities> | [] {
  // Keeps running and coming activities. Those still to start go under 'preheat_activity' instead
  // of their kind, as for goods 302 in activity 2. Goods 404 is in activities 9 and 12, but 12 is
  // over, so just 'fullReduce' remains.
  const entries = activities.filter(({ prices, to }) => product.id in prices && to > 0).map(activity =>
    [activity.from > 0 ? 'preheat_activity' : activity.kind, partOf(activity, product)])
  // There is room for one entry per key: if two activities of a goods had the same one, the later
  // in the list would win. Goods without benefits spread undefined here, which adds nothing.
  const all = { ...Object.fromEntries(entries), ...benefits[product.id] }
  return Object.keys(all).length ? all : []
}
