import type { Reads } from '@/common/read'
import { amount, flag, joined, maybe, number, record, shaped, text } from '@/common/read'

const plannedGoods = shaped(
  record({
    goods: record({ title: text, thumb: text, price: amount, price_unit: maybe(amount), has_option: flag }),
    goods_option: record({ title: text }),
  }),
  ({ goods: { title, thumb, price, price_unit = price, has_option }, goods_option }) =>
    ({ title, thumb, price: price_unit, option: has_option ? goods_option.title : '' }),
)

/** What the shop offers of deliveries that come again and again. */
const periodicBuy = record({
  id: text,
  /** The first delivery lies between the two. */
  start_time: text,
  end_time: text,
  activity_stock: number,
  rules: record({
    /** How often: "1" daily, "2" weekly, others monthly. */
    delivery_type: joined,
    /** How many times. */
    options: joined,
    /** The most pieces of each delivery. */
    limit_buy: shaped(number, most => most || Infinity),
  }),
})
export interface PeriodicBuy extends Reads<typeof periodicBuy> {}

export const periodicInfo = { data: plannedGoods, activity: record({ periodicBuy }) }
