import type { Reads } from '@/common/read'
import { listOf, number, record, text } from '@/common/read'
import { orderGoods } from './placedOrder'

/** One of the parcels that an order travels in. */
export const parcel = record({
  id: text,
  goods_count: number,
  goods_list: listOf(orderGoods),
  /** The delivery of a periodic purchase that it is. */
  periodic_info: record({ periodic: text }),
})
export interface Parcel extends Reads<typeof parcel> {}

/** How far a parcel is; the newest step comes first. */
export const expressData = record({
  express_name: text,
  express_sn: text,
  address: text,
  express: record({ data: listOf(record({ short_date: text, time: text, step: text })) }),
})
export interface ExpressData extends Reads<typeof expressData> {}
