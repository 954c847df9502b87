import type { Reads } from '@/common/read'
import { amount, listOf, number, or, record, text } from '@/common/read'

/** A goods in an order. */
const orderLine = record({ title: text, thumb: text, option_title: text, price_unit: amount, total: number })

/** The order that will be closed next because nobody has paid it. */
export const unpaidOrder = record({ id: text, auto_close_time: text, activity_type: text, goods_info: listOf(orderLine) })
export interface UnpaidOrder extends Reads<typeof unpaidOrder> {}

/** What the server makes of an order that a buyer is about to place. */
export const confirmedOrder = record({
  pay_price: amount,
  /** Wholesale: the place of the next price step; -1 when there is none. */
  wholesale_next_index: or(number, -1),
})
export interface ConfirmedOrder extends Reads<typeof confirmedOrder> {}

/** What the shop lets buyers upload; the size in KB. */
export const uploadLimits = record({ max_size: number, extensions: listOf(text) })
export interface UploadLimits extends Reads<typeof uploadLimits> {}
