import type { Amount } from './goods'

/** A goods in an order. */
export interface OrderLine {
  title: string
  thumb: string
  option_title?: string
  price_unit: Amount
  total: number | string
}

/** The order that will be closed next because nobody has paid it. */
export interface UnpaidOrder {
  id: string
  auto_close_time: string
  activity_type?: number | string
  goods_info: OrderLine[]
}
