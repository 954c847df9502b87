import type { PlacedOrder } from './placedOrder'
import type { Reader, Reads, Sent } from '@/common/read'
import { amount, flag, json, listOf, mapOf, maybe, number, record, shaped, text } from '@/common/read'
import { dropShipInfo } from './dropShip'
import { form } from './form'
import { commentSetting, placedOrder, time } from './placedOrder'
import { recipient } from './recipient'

const noZero = shaped(text, value => value === '0' ? '' : value)

/** An account that was sold, by its parts: name, password, where to use it. */
const soldAccount = shaped(record({
  config: json(listOf(record({ key: text }))),
  data: json(mapOf(text)),
  use_address: flag,
  use_address_title: text,
  use_address_address: text,
  use_description: flag,
  use_description_title: text,
  use_description_remark: text,
}), ({ config, data, ...use }) => ({
  fields: config.map(({ key }, place) => ({ title: key, text: data[`value${place + 1}`] ?? '' })),
  place: use.use_address ? { title: use.use_address_title, text: use.use_address_address } : undefined,
  note: use.use_description ? { title: use.use_description_title, text: use.use_description_remark } : undefined,
}))
export interface SoldAccount extends Reads<typeof soldAccount> {}

const rechargeCard = record({
  /** 1: it has a number beside its password. */
  type: number,
  card_no_alias: text,
  card_no: text,
  card_password_alias: text,
  card_password: text,
})

/** What only the order's own page is told. */
const more = record({
  /** Called out where orders are handed over. */
  order_serial_no: noZero,
  ...recipient,
  buyer_remark: text,
  /** `is_electronic` 2 isn't on paper, `is_company` 2 isn't for a person. */
  invoice_info: record({ title: text, is_electronic: number, is_company: number, number: text, address: text }),
  cancel_reason: text,
  refund_reason: text,
  /** With its sign. */
  change_price: number,
  original_price: amount,
  original_goods_price: amount,
  /** A coupon has paid for the reservation. */
  free_coupon_id: flag,
  /** Credits that were taken: the shop's own, and those of a card service. */
  max_deduction_credit_member: number,
  max_deduction_credit_ecard: number,
  /** How many places hand it out. */
  dispatch_verify_point_count: number,
  is_need_change_date: flag,
  /** Within the city: 0 can't be followed. */
  express: maybe(record({ city_distribution_type: text })),
  intracity_status_text: text,
  expect_delivery_time: text,
  form,
  /** The goods as they were ordered. */
  goods_info: listOf(record({ type: number, goods_id: text, shop_goods_id: text, original_price: number, price: number, total: number })),
  extra_package: record({
    delivery_time: time,
    drop_ship_data: maybe(dropShipInfo),
    medicine: maybe(record({ member: record({ name: text }) })),
    /** 1 topped an account up, 2 bought cards. */
    quova_info: maybe(record({ quova_goods_type: number, charge_account: text })),
    commission_explosive: record({ order_activity_type: number }),
  }),
  network_recharge_cards: listOf(rechargeCard),
  virtual_account_data: listOf(soldAccount),
  /** 10: they come from a partner. */
  virtual_third_type: number,
  virtual_account_mailer_setting: flag,
  to_mailer: text,
  cross_border: record({ warehouse: text }),
  /** Coupons to pass on; 10 while that is open. */
  fission_coupon_info: record({ fission_coupon_order_id: text, status: number }),
  /** The codes of goods for several visits. */
  verify_counting_code: listOf(record({
    code: text,
    is_used: flag,
    status_text: text,
    log: listOf(record({ title: text, create_time: text, times: number })),
  })),
})

export interface OrderDetail extends PlacedOrder, Reads<typeof more> {}

/** A placed order as its own page gets it. */
export const orderDetail: Reader<OrderDetail, Sent<typeof placedOrder> & Sent<typeof more>> = value => ({ ...placedOrder(value), ...more(value) })
export const orderDetailPage = { order: orderDetail, comment_setting: commentSetting }

/** A visit that was booked, and the date to which the buyer wants to move it: 1 the shop thinks about it, 2 yes, 3 no. */
export const bookedDate = { date: text, re_date: text, is_apply: number, is_can_change: flag }
