import type { ReadFields, Reads } from '@/common/read'
import { amount, anything, flag, joined, listOf, mapOf, maybe, number, or, record, shaped, text } from '@/common/read'
import { creditAllowance, presaleAllowance, seckillAllowance, teamAllowance } from './allowance'
import { bookedTime } from './appointment'
import { form } from './form'
import { recipient } from './recipient'

/** A goods that is about to be ordered. */
const orderedGoods = record({
  goods_id: text,
  /** "0" without options. */
  option_id: or(text, '0'),
  option_title: text,
  title: text,
  thumb: text,
  type: number,
  total: number,
  stock: number,
  price_unit: amount,
  /** Credits for one, beside the money. */
  credit_unit: number,
  goods_unit: text,
  /** The line holds a trade-in. */
  exchange_goods_total: flag,
  /** The credit shop sells it under an id of its own. */
  shop_goods_id: text,
  usage_time_info: text,
  virtual_account_mailer_setting: flag,
  ext_field: record({ buy_limit: flag, single_min_buy: number, single_max_buy: number, max_buy: number, is_credit_shop_coupon: flag, coupon_sale_type: text }),
})
export interface OrderedGoods extends Reads<typeof orderedGoods> {}

/** A coupon that the order may use; the best comes first. */
const usableCoupon = record({ id: text, title: text, coupon_sale_type: text, discount_price: text, enough: text, show_end_time: text })

const usableGiftCard = record({
  id: text,
  card_title: text,
  surplus_money: amount,
  expire_time: text,
  can_use_goods_info: listOf(record({ thumb: text })),
})
export interface UsableGiftCard extends Reads<typeof usableGiftCard> {}

/** What the order could use, and how much its activity allows. */
const activityData = record({
  coupon: listOf(usableCoupon),
  gift_card: listOf(usableGiftCard),
  groups: teamAllowance,
  groupsRebate: teamAllowance,
  groups_rebate: teamAllowance,
  presell: presaleAllowance,
  credit_shop: creditAllowance,
})

const presellRule = record({ presell_type: number, title: text, status: number, front_money: amount, actual_deduct: text })

/** The rules behind the prices, sent as a list of records with one rule each. */
const priceRules = shaped(listOf(mapOf(anything)), rules => record({
  coupon: maybe(record({ enough: text, coupon_sale_type: text, discount_price: text })),
  full_deduct: maybe(record({ enough: text, deduct: text })),
  gift_card: maybe(record({ id: text })),
  workDiscount: maybe(record({ inner_type: maybe(number) })),
  presell: maybe(presellRule),
  seckill: seckillAllowance,
})(Object.assign({}, ...rules)))

/** Beyond the shop's reach, or below what it brings. */
const intracityError = maybe(record({ code: number, msg: text }))

/** When the buyer can come, or the goods: the times of today, and those of later days. */
const timeSpan = record({ span: text, status: flag })
const timeSpans = { span_detail_status_now: listOf(timeSpan), span_detail_status: listOf(timeSpan) }
export interface TimeSpans extends ReadFields<typeof timeSpans> {}

/** When goods can be brought: by the merchant's id, or under "" by the shop itself. */
export const deliveryTimes = shaped(mapOf(anything), (sent): Partial<Record<string, TimeSpans>> => {
  const read = record(timeSpans)
  return 'span_detail_status' in sent ? { '': read(sent) } : mapOf(read)(sent)
})
/** Today comes first. */
export const deliveryDay = record({ timestemp: text })
export interface DeliveryDay extends Reads<typeof deliveryDay> {}

/** A company by which a warehouse sends, and the printer of its labels. */
export const warehouseWay = record({ printer_id: text, dispatch_id: text, express_company: text, express_company_text: text })
export interface WarehouseWay extends Reads<typeof warehouseWay> {}

const pickUpRules = {
  /** The buyer has to choose a point; otherwise the server takes one. */
  verify_compulsive_buyers: flag,
  verify_order_remind: flag,
  verify_order_remind_content: text,
}

/** What an order has, and in a mall of merchants each merchant's part of it. */
const part = {
  goods_info: listOf(orderedGoods),
  activity_return_data: activityData,
  /** What makes up the price, by name. */
  extra_price_package: mapOf(text),
  extra_discount_rules_package: priceRules,
  extra_package: record({
    intracity_setting: maybe(record({ is_free: flag, free_price: or(text, '0') })),
    commission_explosive: maybe(record({ rules: record({ buy: record({ type: number }) }) })),
  }),
  /** The coupon that the server has applied. */
  select_coupon_id: text,
  /** Where the goods are picked up; without an id no point is chosen yet. */
  verify_info: shaped(record({ id: text, title: text, address: text, distance: number }), point => point.id ? point : undefined),
  /** How many points have all that is ordered. */
  dispatch_verify_point_count: number,
  dispatch_intracity_error: intracityError,
  dispatch_price: amount,
  /** The freight is agreed on with the seller. */
  consult_dispatch: flag,
  is_invoice_support: flag,
  invoice_type: text,
  appointment_info: listOf(bookedTime),
}

/** What an order buys from one shop. */
type Part = ReadFields<typeof part>

const merchantPart = record({
  ...part,
  sub_shop_id: text,
  sub_shop_name: text,
  sub_shop_logo: text,
  is_self_shop: flag,
  sub_shop_pay_price: amount,
  form,
  verify_setting: record({ ...pickUpRules, ...timeSpans, delivery_time: flag }),
  intracity_delivery_time: flag,
})

/** A shop that the order buys from: the shop itself, or one of a mall's merchants. */
export interface OrderShop extends Part {
  /** Empty for the shop itself. */
  sub_shop_id: string
  /** What only merchants have. */
  merchant?: Pick<Reads<typeof merchantPart>, 'sub_shop_name' | 'sub_shop_logo' | 'is_self_shop' | 'sub_shop_pay_price' | 'verify_setting' | 'form'>
  /** The buyer says when the goods are picked up, or brought. */
  asksTime: boolean
  /** The times of deliveries are asked for. */
  pickUpTimes?: TimeSpans
}

const orderFields = record({
  ...part,
  sub_shop: listOf(merchantPart),
  activity_type: number,
  /** The kind of delivery for which this was worked out, and the address or point that belongs to it. */
  dispatch_type: text,
  address_id: text,
  ...recipient,
  over_scope: flag,
  pay_price: amount,
  goods_price: text,
  pay_credit: number,
  max_deduction_credit: number,
  max_deduction_credit_money: text,
  max_deduction_balance: text,
  /** What the buyer has; told at the counter. */
  member_balance: maybe(amount),
  max_deduction_credit_member: number,
  max_deduction_credit_ecard: number,
  full_exchange_data: maybe(record({ is_meet: flag, cart_select_exchange: flag })),
  /** An account at another company is topped up. */
  network_recharge: record({ quova_goods_type: flag, params_template: record({ name: text }) }),
  is_member_card_tip: flag,
  realname: text,
  id_card: text,
  cross_warehouse: text,
  warehouse_id: text,
  dispatch_verify_delivery_time: flag,
  dispatch_verify_delivery_time_settings: record(timeSpans),
  delivery_time: flag,
  /** Goods that are picked up by appointment. */
  pick: record({ appointment_status: flag, appointment_time_start: text, appointment_time_end: text }),
  is_pick: flag,
  verify_counting: record({ time_limit_string: text }),
  periodic_delivery_type: text,
  periodic_goods_num: text,
  periodic_option_value: text,
  periodic_first_date: text,
  /** Wholesale: the place of the next price step; -1 when there is none. */
  wholesale_next_index: or(number, -1),
  /** Minutes after which nobody waits for the money any more; with `auto_close_type` 2 only. */
  auto_close_time: text,
  auto_close_type: number,
})

/** Bought at the shop's counter, these are used there at any time. */
const isPickedUp = ({ goods_info }: Part) => [0, 9].includes(goods_info[0]?.type ?? -1)

/** What the server makes of an order that a buyer is about to place. It buys from one shop or from several; that shape is the same. */
export const confirmedOrder = shaped(orderFields, ({ sub_shop, ...order }) => {
  const asksTime = (shop: Part, onPickUp: boolean, onDelivery: boolean) =>
    order.dispatch_type === '20' ? onPickUp && isPickedUp(shop) : order.dispatch_type === '30' && onDelivery
  const itself: OrderShop = {
    ...order,
    sub_shop_id: '',
    asksTime: order.activity_type !== 7 && asksTime(order, order.dispatch_verify_delivery_time, order.delivery_time),
    pickUpTimes: order.dispatch_type === '20' ? order.dispatch_verify_delivery_time_settings : undefined,
  }
  const merchants = sub_shop.map((merchant): OrderShop => ({
    ...merchant,
    merchant,
    asksTime: asksTime(merchant, merchant.verify_setting.delivery_time, merchant.intracity_delivery_time),
    pickUpTimes: order.dispatch_type === '20' ? merchant.verify_setting : undefined,
  }))
  return { ...order, shops: merchants.length ? merchants : [itself] }
})
export interface ConfirmedOrder extends Reads<typeof confirmedOrder> {}

/** The form is the shop's own; merchants have theirs in the order. */
export const confirmation = { order: confirmedOrder, form }

/** What was placed: one order for each merchant. */
export const createdOrder = record({
  id: joined,
  pay_price: amount,
  /** In a mall of merchants, by the order's id. */
  single_order_pay_price: mapOf(number),
  /** The order's id by the merchant's, where its form belongs. */
  merchant_form_ids: mapOf(text),
})
