import type { Reads } from '@/common/read'
import { amount, flag, json, listOf, number, record, shaped, text } from '@/common/read'
import { bookedTime } from './appointment'
import { orderGoods } from './placedOrder'

/** What goods depend on of their order. */
const order = { activity_type: number, goods_type: number, order_type: number, store_id: text }

/** What an after-sale is about. */
const returned = {
  goods_info: listOf(orderGoods),
  appointment_info: listOf(bookedTime),
  /** Of a periodic purchase: the deliveries that it covers. */
  periodic_refund_text: text,
  order: record(order),
}

/** What an order, or one of its goods, can be given back for. */
export const refundApplyInfo = shaped(record({
  ...returned,
  /** The ways that are open. */
  refund_type: record({ refund: flag, return: flag, exchange: flag }),
  refund_price: record({
    /** The most that is paid back. */
    price: amount,
    is_can_edit: flag,
    credit: number,
    balance_deduct: amount,
    gift_card_deduct: amount,
    dispatch_price: amount,
  }),
  /** `first_not_refund`: the first delivery is being packed already. */
  periodic: record({ first_not_refund: flag, first_periodic: number, last_periodic: number }),
  /** The shop's rules. */
  refund_info: text,
  sub_shop_info: record({ sub_shop_id: text, sub_shop_logo: text, sub_shop_name: text, is_self_shop: flag }),
}), ({ sub_shop_info: { sub_shop_id, sub_shop_logo, sub_shop_name, is_self_shop }, ...info }) => ({
  ...info,
  sub_shop_id,
  seller: { logo: sub_shop_logo, name: sub_shop_name, is_self_shop },
}))
export interface RefundApplyInfo extends Reads<typeof refundApplyInfo> {}
export interface ReturnedGoods extends Pick<RefundApplyInfo, keyof typeof returned | 'sub_shop_id' | 'seller'> {}

const shop = { logo: text, name: text, is_self_shop: flag }

/** An application, and how it stands. */
const refundRecord = record({
  /** -1 refused, 0 waits for the merchant, 1 waits for the goods, 2 and 3 on their way, 10 and 11 done. */
  status: number,
  /** 1 money, 2 money for the goods, 3 other goods for these. */
  refund_type: number,
  refund_type_text: text,
  reject_reason: text,
  price: amount,
  credit: number,
  reason: text,
  content: text,
  images: json(listOf(text)),
  create_time: text,
  /** Refunded by the shop itself: there was no application. */
  is_refund_one: flag,
  /** Until when the goods have to be sent, where `queue_id` says that it ends then. */
  timeout_cancel: text,
  queue_id: flag,
  /** When it is approved by itself. */
  auto_check_time: text,
  refund_name: text,
  refund_mobile: text,
  refund_address: text,
  member_express_name: text,
  member_express_encoding: text,
  member_express_code: text,
  member_express_sn: text,
  seller_express_sn: text,
  /** The insurance that pays for the parcel; with status 2 its courier is on the way. */
  freight_insurance_return_id: text,
  freight_insurance_return_status: number,
  sub_shop_id: text,
  sub_shop_info: record(shop),
})
export interface RefundRecord extends Reads<typeof refundRecord> {}

export const refundDetail = shaped(record({ ...returned, platform_join: flag, refund: refundRecord }), detail => ({
  ...detail,
  sub_shop_id: detail.refund.sub_shop_id,
  seller: detail.refund.sub_shop_info,
}))
export interface RefundDetail extends Reads<typeof refundDetail> {}

export const listedRefund = record({
  order_id: text,
  /** "0" for all that was ordered. */
  order_goods_id: text,
  refund_type: number,
  status: number,
  create_time: text,
  order_goods: listOf(orderGoods),
  ...order,
  ...shop,
})
export interface ListedRefund extends Reads<typeof listedRefund> {}

/** A courier, by its name and the codes that services know it by. */
export const expressCompany = record({ ali_key: text, key: text, code: text, name: text })
export interface ExpressCompany extends Reads<typeof expressCompany> {}
