/*
 * Turns a kept order into the record that its page reads: most numbers become texts, timestamps
 * become dates, and parts that fit only some orders are spread in under a condition. rowOf builds
 * the whole and takes the goods from goodsOf, which in turn gets booked times from slotsOf. The
 * order is only read, so a row shows the state at the moment it was built and must be built again
 * after a change.
 */
import type { MemberCall } from '../server/call'
import type { OrderedLine } from './orderedLines'
import type { MallOrder } from './orders'
import type { orderGoods, placedOrder } from '@/api/records/placedOrder'
import type { Sent } from '@/common/read'
import { toldOf } from '../goods/cart'
import { recipientOf } from '../members/addresses'
import { merchantOf } from '../merchants/merchants'
import { hoursFromNow } from '../server/time'
import { pointsFor } from '../shop/verifyPoints'
import { account } from './account'
import { presaleOf } from './presale'

const HOUR = 3600000
const NEVER = '0000-00-00 00:00:00'
/** Unpaid orders close after half an hour. */
const WAITS = 0.5
/** Comes in parts. */
const PERIODIC = 16
const VISITS = 5
/**
 * Which activities tell of a group, and the name of the field that each one uses for it.
 */
const GROUPS_TOLD: Record<number, string> = { 3: 'groups_data', 4: 'groups_rebate_data', 6: 'groups_fission_data' }

/**
 * hoursFromNow wants a distance, so a moment two hours ago becomes -2. A missing time gives NEVER,
 * and so does 0.
 */
const timeOf = (milliseconds?: number) => milliseconds ? hoursFromNow((milliseconds - Date.now()) / HOUR) : NEVER

/** Goods for several visits can be used for three months, and are returned by the shop's staff. */
function visits(placed: number): Sent<typeof placedOrder>['verify_counting'] {
  return {
    times_can_use: '5',
    time_limit_start: timeOf(placed),
    time_limit_end: timeOf(placed + 90 * 24 * HOUR),
    settings: { refund_status: 1, refund_name: '退款咨询', refund_click_type: 1, refund_content: '未使用的次数可以退款，请扫码联系店长。', refund_image: 'qr/wechat.png' },
  }
}

/** The times that were booked, as orders name them. */
export function slotsOf({ times = [] }: Pick<OrderedLine, 'times'>) {
  return times.map(({ date, ...time }) => ({ appointment_date: date, ...time }))
}

/** The goods of an order; their ids are unlike those of other orders. */
export function goodsOf({ id: order_id, lines, status, activity_type, refunds = {} }: MallOrder) {
  /** Of a partly sent order the first goods is on its way. */
  const isSent = (place: number) => status >= 20 || (status === 11 && !place)
  return lines.map(({ id, goods_id, option_id, product, option, price, total, times }, place) => ({
    id: order_id + id,
    goods_id,
    option_id,
    type: String(product!.row.type ?? 0),
    package_id: isSent(place) ? String(place + 1) : '',
    is_multi: activity_type === PERIODIC ? 1 : '0',
    thumb: `goods/${product!.picture}.png`,
    title: product!.title,
    option_title: option?.items.map(({ title }) => title).join('，') ?? '',
    price: (price * total).toFixed(2),
    price_unit: price.toFixed(2),
    credit: '0',
    total: String(total),
    goods_unit: toldOf({ id: goods_id }).goods_unit || '件',
    send_num: isSent(place) ? total : 0,
    status: isSent(place) ? '20' : Math.min(status, 10),
    appointment_info: slotsOf({ times })[0],
    ...(String(product!.row.type) === '1' && { auto_deliver: '1', auto_deliver_content: `兑换码：JQ${order_id}2027，在有声书应用中输入即可收听。` }),
    refund_rule: { refund: '1', return: 1, exchange: '1' },
    refund_status: refunds['0'] ?? refunds[order_id + id] ?? 0,
    is_single_refund: Number(order_id + id in refunds),
  }) satisfies Sent<typeof orderGoods>)
}

/** A placed order as its own page gets it; codes are texts. */
export function rowOf(order: MallOrder, { shop }: Pick<MemberCall, 'shop'>): Sent<typeof placedOrder> {
  const { id, order_no, status, activity_type, dispatch_type, goods, pay, off, freight, placed, paid, pay_type, lines, sent, address, done, refunds = {} } = order
  const isAtPoint = dispatch_type === '20'
  // An unknown or missing point falls back to the first one, so pointsFor must give at least one,
  // even for orders that are delivered.
  const point = pointsFor({}).find(point => String(point.id) === sent.address_id) ?? pointsFor({})[0]!
  const merchant = shop.kind === 'merchants' && merchantOf(lines[0]!.goods_id)
  return {
    id,
    order_no,
    status: String(status),
    activity_type: String(activity_type),
    order_type: isAtPoint ? '10' : '0',
    goods_type: '0',
    create_from: '30',
    scene: '10',
    pay_type: pay_type === '50' ? '50' : '20',
    dispatch_type,
    goods_price: goods.toFixed(2),
    pay_price: pay.toFixed(2),
    create_time: timeOf(placed),
    pay_time: timeOf(paid),
    finish_time: timeOf(done),
    auto_close_time: timeOf(placed + WAITS * HOUR),
    orderGoods: goodsOf(order),
    is_refund: String(Math.sign(Object.keys(refunds).length)),
    refund_type: '0' in refunds ? '1' : '0',
    comment_status: order.commented ? '1' : 0,
    can_once_more: activity_type ? 0 : 1,
    ...presaleOf(order),
    ...(lines[0]!.product!.row.type === VISITS && status > 0 && { verify_counting: visits(placed) }),
    ...(activity_type in GROUPS_TOLD && { [GROUPS_TOLD[activity_type]!]: { id: '71', success: status === 10 ? '0' : 1 } }),
    ...(isAtPoint && status > 0 && {
      verify_info: {
        code: `66${id}${order_no.slice(-2)}`,
        status: status === 30 ? '10' : 0,
        verify_service: 1,
        verify_setting: { verify_buyers_independent: '1' },
        buyer_name: sent.buyer_name,
        buyer_mobile: sent.buyer_mobile,
        ...point,
        verify_point_id: point.id,
      },
    }),
    ...(merchant && { sub_shop_id: merchant.id, sub_shop_info: { sub_shop_logo: merchant.logo, sub_shop_name: merchant.name, is_self_shop: merchant.is_self_shop } }),
    ...(address && !isAtPoint && recipientOf(address)),
    ...(pay_type === '50' && { offline_pay_package: { offline: account, member: { pay_proof: sent.pay_proof?.split(',').filter(Boolean), remark: sent.pay_remark } } }),
    dispatch_price: freight.toFixed(2),
    extra_price_package: Object.fromEntries(Object.entries(off).filter(([, value]) => value).map(([name, value]) => [name, value.toFixed(2)])),
  }
}
