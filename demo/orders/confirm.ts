/*
 * Prices what a buyer is about to order and describes it for the checkout. The route calls
 * confirm, which finds the lines, refuses what cannot be bought and has the rest quoted; answerOf
 * then lays out the quote, with partOf run once for the whole order and again for each merchant's
 * part. answerOf needs a quote that has passed confirm, since it relies on there being a first
 * line and a product on every line. Wholesale previews leave this path at the start.
 */
import type { MemberCall } from '../server/call'
import type { Params } from '../server/params'
import type { Quote } from './quote'
import type { confirmedOrder } from '@/api/records/checkout'
import type { Sent } from '@/common/read'
import { orderApi } from '@/api/orderApi'
import { toldOf } from '../goods/cart'
import { priceWholesale } from '../goods/wholesale'
import { addressesOf, recipientOf } from '../members/addresses'
import { storeAt } from '../merchants/chainStores'
import { merchantOf } from '../merchants/merchants'
import { inside } from '../server/params'
import { refuse, serve } from '../server/serve'
import { hoursFromNow } from '../server/time'
import { pointsFor } from '../shop/verifyPoints'
import { askedFor } from './asked'
import { dealOf, depositOf, savings, usualCost } from './deal'
import { timesNow } from './deliveryTimes'
import { activityNumbers, keepTotals, orderedLines, usualPrice } from './orderedLines'
import { giftCardsOf, isBulky, quote } from './quote'

const CART_CHANGED = 1180114
const GOODS_GONE = 110107
const TOO_LITTLE = 230133
/** So much has to be bought from a merchant who brings it. */
const BROUGHT_FROM = 59

/**
 * product! holds because confirm refuses lines without one. Where an option is chosen, the stock
 * told is the option's, the same that confirm checks.
 */
function goodsOf({ lines }: Quote) {
  return lines.map(line => {
    const { goods_id, option_id, total, product, option, exchange_id } = line
    const { ext_field, goods_unit } = toldOf({ id: goods_id })
    const { buy_limit, single_min_buy, single_max_buy, max_buy } = ext_field
    return {
      goods_id,
      option_id,
      option_title: option?.items.map(({ title }) => title).join('，') ?? '',
      title: product!.title,
      thumb: `goods/${product!.picture}.png`,
      type: String(product!.row.type ?? 0),
      total: String(total),
      stock: String((option ?? product!).stock),
      price_unit: usualPrice(line).toFixed(2),
      goods_unit,
      virtual_account_mailer_setting: Number(product!.row.type === 2),
      exchange_goods_total: Number(Boolean(exchange_id)),
      // There is one of each trade-in.
      ext_field: exchange_id ? { buy_limit: '1', single_max_buy: 1 } : { buy_limit: Number(buy_limit), single_min_buy, single_max_buy, max_buy },
    }
  })
}

function storePoint({ address_id }: Params) {
  const store = storeAt(address_id)
  return store && { id: address_id, title: store.name, address: store.address }
}

const set = (value: number) => value ? { text: value.toFixed(2) } : undefined
/**
 * Amounts of zero are left out: { coupon: 5, credit: 0 } becomes { coupon: '5.00' }.
 */
const money = (prices: Record<string, number>) => Object.fromEntries(Object.entries(prices).flatMap(([name, value]) => set(value) ? [[name, value.toFixed(2)]] : []))

/** What one shop of an order tells of its part. */
function partOf(quoted: Quote, params: Params, call: MemberCall) {
  const { lines, usable, coupon, card, off, parts } = quoted
  // What the mall takes off has names of its own.
  const by = parts.length ? 'platform_' : ''
  // In an order with parts, the whole tells platform_coupon, platform_credit and platform_balance,
  // while a part without parts of its own uses the plain names. The gift card is called the same
  // in both.
  const prices = money({ ...savings(lines), gift_card: off.gift_card, [`${by}coupon`]: off.coupon, [`${by}credit`]: off.credit, [`${by}balance`]: off.balance })
  const { rules, allowances } = dealOf(lines, call)
  // The address_id is looked for among these points first and only then among the chain's stores,
  // by their verify points. The count covers these points alone.
  const points = pointsFor(params)
  return {
    goods_info: goodsOf(quoted),
    activity_return_data: {
      coupon: usable.map(({ id, coupon_name, coupon_sale_type, discount_price, enough }) => ({ id, title: coupon_name, coupon_sale_type, discount_price, enough, show_end_time: hoursFromNow(600).slice(0, 10) })),
      gift_card: giftCardsOf(call.member),
      ...allowances,
    },
    // PHP has one empty thing for lists and records.
    extra_price_package: Object.keys(prices).length ? prices : [],
    extra_discount_rules_package: [
      ...rules,
      ...(coupon ? [{ coupon: { enough: coupon.enough, coupon_sale_type: coupon.coupon_sale_type, discount_price: coupon.discount_price } }] : []),
      ...(card ? [{ gift_card: card }] : []),
    ],
    appointment_info: lines.flatMap(({ times = [] }) => times),
    select_coupon_id: coupon?.id ?? '',
    dispatch_verify_point_count: points.length,
    verify_info: points.find(({ id }) => String(id) === params.address_id) ?? storePoint(params),
    dispatch_price: quoted.freight.toFixed(2),
    consult_dispatch: Number(isBulky(lines)),
    is_invoice_support: 1,
    invoice_type: '3',
  }
}

/** Each merchant has a part of its own, with its own choices. */
function merchantParts({ parts }: Quote, params: Params, call: MemberCall) {
  return parts.map(part => {
    // The first line speaks for the whole part: its goods decide the merchant, its store the key
    // into merchant_address_id. The place found there replaces address_id for partOf, so each
    // merchant can have a pick-up point of its own. With dispatch_type '30', goods of 58.99 add
    // the TOO_LITTLE error to the part and goods of 59 do not; the order is still answered.
    const { store, goods_id } = part.lines[0]!
    const { id, name, logo, is_self_shop } = merchantOf(goods_id)
    return {
      ...partOf(part, { ...params, address_id: inside(params, 'merchant_address_id')[store] }, call),
      sub_shop_id: id,
      sub_shop_name: name,
      sub_shop_logo: logo,
      is_self_shop,
      sub_shop_pay_price: part.pay.toFixed(2),
      verify_setting: { verify_compulsive_buyers: '1', delivery_time: 1, ...timesNow() },
      intracity_delivery_time: '1',
      ...(params.dispatch_type === '30' && part.goods < BROUGHT_FROM && { dispatch_intracity_error: { code: TOO_LITTLE, msg: `未满${BROUGHT_FROM}元` } }),
    }
  })
}

/**
 * Gives either a refusal or a quote, so a caller has to look for 'error' before using the result.
 * The checks build on each other: stock can be read only once every line is known to have a
 * product.
 */
export function confirm(params: Params, call: MemberCall) {
  const lines = orderedLines(params, call)
  if (!lines.length) return refuse('购物车商品已变更，请重新选择', CART_CHANGED)
  if (lines.some(({ product }) => !product)) return refuse('商品已下架', GOODS_GONE)
  // Each line is held against its option's stock, or the product's if it has no option. Wanting
  // exactly what is left passes, and only the first short line is named.
  const short = lines.find(({ option, product, total }) => (option ?? product!).stock < total)
  if (short) return refuse(`${short.product!.title}库存不足`)
  return quote(lines, params, call)
}

export function answerOf(quoted: Quote, params: Params, call: MemberCall): Sent<typeof confirmedOrder> {
  // The credit limit is told twice, at a hundred credits to the yuan: 12.8 gives '1280' and
  // '12.80'. It is rounded because the multiplication may miss the whole number by a fraction.
  // activity_type goes by the first line alone and is 0 where its deal has no number.
  const { off, most, pay, lines } = quoted
  const { dispatch_type = '10' } = params
  const addresses = addressesOf(call.member)
  // Falls back to the default address and then to the first. A member without addresses has none
  // here, and address_id becomes 0.
  const address = addresses.find(({ id }) => id === params.address_id) ?? addresses.find(({ is_default }) => is_default) ?? addresses[0]
  // These two types go to one of the member's addresses, whose recipient is added; for others
  // address_id is given back as it came. With '30', an address outside 杭州市, or none at all, adds
  // an error to the answer without refusing it.
  const isBrought = dispatch_type === '10' || dispatch_type === '30'
  return {
    ...partOf(quoted, params, call),
    sub_shop: merchantParts(quoted, params, call),
    activity_type: activityNumbers[lines[0]!.deal ?? 'fullReduce'] ?? 0,
    dispatch_type,
    address_id: isBrought ? address?.id ?? 0 : params.address_id ?? 0,
    ...(isBrought && address && recipientOf(address)),
    ...(dispatch_type === '30' && address?.city !== '杭州市' && { dispatch_intracity_error: { code: 230132, msg: '所选地址不在配送范围内' } }),
    pay_price: (pay - depositOf(lines)).toFixed(2),
    goods_price: usualCost(lines).toFixed(2),
    ...(lines.some(({ exchange_id }) => exchange_id) && { full_exchange_data: { is_meet: 1, cart_select_exchange: '1' } }),
    ...(params.is_periodic_buy && {
      periodic_delivery_type: params.periodic_delivery_type,
      periodic_goods_num: params.periodic_goods_num,
      periodic_option_value: params.periodic_option_value,
      periodic_first_date: params.periodic_first_date,
    }),
    max_deduction_credit: String(Math.round(most.credit * 100)),
    max_deduction_credit_money: most.credit.toFixed(2),
    max_deduction_balance: most.balance.toFixed(2),
    is_member_card_tip: Number(!off.balance),
    dispatch_verify_delivery_time: '1',
    dispatch_verify_delivery_time_settings: timesNow(),
    delivery_time: 1,
    ...askedFor(lines, call),
  }
}

// The member is taken out of the call and put back after the check, which gives the functions
// below a call that surely has one.
serve(orderApi.confirmOrder, (params, { member, ...call }) => {
  // Comes before the login check, so wholesale prices can be had without a member.
  if (params.pre_created === '1') return priceWholesale(params, call)
  if (!member) return refuse('请先登录')
  const quoted = confirm(params, { ...call, member })
  if ('error' in quoted) return quoted
  // Runs only after a successful quote, so a refused order leaves the kept totals as they were.
  // Orders that do not come from the cart, and wholesale carts, are passed over.
  if (params.is_cart === '1' && !params.is_wholesale_cart) keepTotals(quoted.lines, member)
  return { order: answerOf(quoted, params, { ...call, member }), form: [] }
})
