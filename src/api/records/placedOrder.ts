import type { Reads } from '@/common/read'
import { amount, anything, flag, json, listOf, mapOf, maybe, number, or, record, shaped, text } from '@/common/read'
import { bookedTime } from './appointment'
import { chainShop } from './chainShop'
import { form } from './form'
import { offlineAccount } from './offlinePayment'

const NOT_SET = '0000-00-00 00:00:00'
/** "2027-01-03 08:00:00"; empty where nothing is set. */
export const time = shaped(text, value => value === NOT_SET ? '' : value)
/** "-" while it is still to come. */
const moment = shaped(text, value => value === NOT_SET ? '-' : value)

/** A goods of an order, as it was sold. */
export const orderGoods = record({
  id: text,
  goods_id: text,
  option_id: or(text, '0'),
  type: number,
  /** The parcel that carries it, and whether it travels in several. */
  package_id: text,
  is_multi: flag,
  thumb: text,
  title: text,
  option_title: text,
  price: amount,
  price_unit: text,
  credit: number,
  credit_unit: number,
  total: number,
  goods_unit: text,
  send_num: number,
  /** 10 while it has not left. */
  status: number,
  coupon_name: text,
  balance: amount,
  ext_field: record({ is_credit_shop_coupon: flag, content: text, coupon_sale_type: text, title_tag: text, title_tag_color: text }),
  appointment_info: maybe(bookedTime),
  /** Its own after-sale, and how far that is: 10 and 11 are its ends. */
  is_single_refund: flag,
  refund_status: number,
  refund_rule: record({ exchange: flag, refund: flag, return: flag }),
  form_data: form,
  /** Sent by the server itself, as a text. */
  auto_deliver: flag,
  auto_deliver_content: text,
})
export interface OrderGoods extends Reads<typeof orderGoods> {}

const team = maybe(record({ id: text, success: number }))

/** What the order's activities say, sent as a list of records with one activity each, or as its JSON text. */
const activityRules = shaped(json(listOf(mapOf(anything))), rules => record({
  presell: maybe(record({ pay_final_start_time: time, end_time: time, presell_type: number, actual_deduct: text })),
  workDiscount: maybe(record({ inner_type: maybe(number) })),
  gift_card: maybe(record({ card_id: text, card_title: text, card_no: text })),
})(Object.assign({}, ...rules)))

const verifyInfo = record({
  code: text,
  /** 0 and 9 can be used, from 10 on it was; -1 is too late. */
  status: number,
  buyer_name: text,
  buyer_mobile: text,
  verify_point_id: or(text, '0'),
  title: text,
  province: text,
  city: text,
  area: text,
  address: text,
  mobile: text,
  latitude: text,
  longitude: text,
  distance: maybe(number),
  counting_time_limit_start: time,
  counting_time_limit_end: time,
  /** -1 without an end. */
  counting_times_can_use: number,
  counting_can_use_number: number,
  has_already_verify: flag,
  /** The codes of coupons of the neighbourhood. */
  can_verify_num: number,
  all_code_log: listOf(record({ verify_code: text, is_verify: flag, is_expir: flag, is_cancel: flag, store_name: text, verify_time: text })),
  /** A merchant's own. */
  verify_service: flag,
  verify_setting: record({ verify_buyers_independent: flag }),
})

/** Sent as 1; the text "1" is a switch that the shop has left off. */
const only1 = shaped(anything, value => value === 1)

/** How goods for several visits are returned: with a call (`refund_click_type` 2), or as text and picture say. */
const visitRules = record({
  refund_status: flag,
  refund_name: or(text, '售后客服'),
  refund_click_type: number,
  refund_phone_number: text,
  refund_content: text,
  refund_image: text,
})

/** The store of a chain, whose place is told in a record of its own here. */
const servingStore = shaped(record({
  id: text,
  logo: text,
  name: text,
  business_time: text,
  lng: text,
  lat: text,
  contact_settings: record({ province: text, city: text, area: text, detail: text, telephone: text }),
}), ({ contact_settings: { detail: address, ...contact }, ...store }) => chainShop({ ...store, ...contact, address }))

const fields = record({
  id: text,
  order_no: text,
  /** 0 unpaid, 1 waits for the shop to see the money, 10 paid, 11 partly sent, 20 sent, 30 done, -1 closed. */
  status: number,
  activity_type: number,
  order_type: number,
  goods_type: number,
  create_from: number,
  scene: number,
  pay_type: number,
  dispatch_type: text,
  goods_price: amount,
  pay_price: amount,
  pay_credit: number,
  dispatch_price: amount,
  /** What was taken off, by name. */
  extra_price_package: mapOf(text),
  /** Paid outside of the app: where to, and the proof. */
  offline_pay_package: record({ offline: offlineAccount, member: record({ pay_proof: listOf(text), remark: text }) }),
  create_time: time,
  pay_time: moment,
  finish_time: moment,
  auto_close_time: time,
  use_start_time: time,
  use_end_time: time,
  orderGoods: listOf(orderGoods),
  appointment_info: listOf(bookedTime),
  extra_discount_rules_package: activityRules,
  /** Of a presale: `type` 0 has a deposit, `status` 0 owes it and 1 owes the rest. */
  presell_data: maybe(record({ type: number, status: number, front_price: amount, final_price: amount })),
  groups_rebate_has_rebate: flag,
  verify_info: maybe(verifyInfo),
  verify_setting: record({ verify_buyers_independent: flag }),
  is_refund: flag,
  refund_type: text,
  refund_finish: flag,
  refund_status: maybe(number),
  /** What can be returned line by line, and when the order is done. */
  refund_setting: record({ single_refund_enable: flag, refund_time_status: only1 }),
  /** Sold at a price that excludes returns. */
  is_rare: flag,
  /** Made out by the shop's staff; 0 without returns. */
  custom_order_data: maybe(record({ custom_order_pay_type: number })),
  medicine_inquiry: maybe(record({ order_file_url: text })),
  comment_status: flag,
  /** 1 into the cart again, 2 into the wholesale list, 3 straight to the order page. */
  can_once_more: number,
  sub_shop_id: text,
  sub_shop_info: record({ sub_shop_logo: text, sub_shop_name: text, is_self_shop: flag }),
  store_id: text,
  store_info: record({ logo: listOf(text), title: text, is_self_shop: flag }),
  chain_shop_info: maybe(servingStore),
  form_data: maybe(record({ date: text, start_time: text, end_time: text })),
  /** The team is named after its kind, and in lists otherwise than on the order's own page; the same holds for visits. */
  groups_data: team,
  groups_rebate_data: team,
  groups_fission_data: team,
  groups_team_info: team,
  groups_rebate_team_info: team,
  groups_fission_team_info: team,
  verify_counting_settings: maybe(visitRules),
  verify_counting: maybe(record({ settings: maybe(visitRules), times_can_use: number, time_limit_start: time, time_limit_end: time })),
})

/** An order that was placed. Lists tell less of it than its own page, and in other words; here they are the same. */
export const placedOrder = shaped(fields, ({
  groups_data,
  groups_rebate_data,
  groups_fission_data,
  groups_team_info,
  groups_rebate_team_info,
  groups_fission_team_info,
  verify_counting_settings,
  verify_counting,
  verify_setting,
  ...order
}) => ({
  ...order,
  team: groups_data ?? groups_rebate_data ?? groups_fission_data ?? groups_team_info ?? groups_rebate_team_info ?? groups_fission_team_info,
  visits: verify_counting_settings ?? verify_counting?.settings,
  /** How often it can be used, and when; -1 without an end. */
  usable: {
    times: verify_counting?.times_can_use ?? order.verify_info?.counting_times_can_use ?? 0,
    from: verify_counting?.time_limit_start || order.verify_info?.counting_time_limit_start || '',
    until: verify_counting?.time_limit_end || order.verify_info?.counting_time_limit_end || '',
  },
  /** A merchant lets the buyer say that it was picked up. */
  buyerVerifies: verify_setting.verify_buyers_independent
    || Boolean(order.verify_info?.verify_service && order.verify_info.verify_setting.verify_buyers_independent),
}))
export interface PlacedOrder extends Reads<typeof placedOrder> {}

export const commentSetting = record({ order_comment: flag })
export const orderPage = { list: listOf(placedOrder), total: number, comment_setting: commentSetting }
