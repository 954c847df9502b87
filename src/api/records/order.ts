import type { Reads } from '@/common/read'
import { amount, listOf, number, record, text } from '@/common/read'

/** A goods in an order. */
const orderLine = record({ title: text, thumb: text, option_title: text, price_unit: amount, total: number })

/** The order that will be closed next because nobody has paid it. */
export const unpaidOrder = record({ id: text, auto_close_time: text, activity_type: text, goods_info: listOf(orderLine) })
export interface UnpaidOrder extends Reads<typeof unpaidOrder> {}

/** What the shop lets buyers upload; the size in KB. */
export const uploadLimits = record({ max_size: number, extensions: listOf(text) })
export interface UploadLimits extends Reads<typeof uploadLimits> {}
