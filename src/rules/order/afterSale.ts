import type { OrderFacts } from './orderFacts'
import type { OrderGoods, PlacedOrder } from '@/api/records/placedOrder'

const [CODES, CROSS_BORDER] = [2, 13]
const PERIODIC = 16
const MADE_BY_STAFF = 55
const INTRACITY = '30'
/** The server invents this line; nobody has bought it. */
const NO_LINE = '-10'
const rules = ['exchange', 'refund', 'return'] as const

/** An order is returned between payment and receipt, and later where the shop allows it. */
function isTime(status: number, { refund_setting }: PlacedOrder) {
  return status === 30 ? refund_setting.refund_time_status : [10, 11, 20].includes(status)
}

/** What keeps the whole order and each of its goods from being returned here. */
function isClosed(order: PlacedOrder, { isTeam, isFormed, hasService }: OrderFacts) {
  const { status, activity_type, create_from, dispatch_type, custom_order_data, orderGoods: [first] } = order
  return (isTeam && !isFormed)
    || hasService
    || create_from === 80
    || (create_from === MADE_BY_STAFF && custom_order_data?.custom_order_pay_type === 0)
    || first?.type === CROSS_BORDER
    || (status === 11 && activity_type !== PERIODIC)
    || (status === 20 && dispatch_type === INTRACITY)
}

/** "申请售后" for all that was ordered: its goods have to have a way in common. */
export function canReturnOrder(order: PlacedOrder, facts: OrderFacts) {
  const { status, is_refund, scene, is_rare, goods_type, verify_info, orderGoods } = order
  return !isClosed(order, facts)
    && isTime(status, order)
    && rules.some(rule => orderGoods.every(({ refund_rule }) => refund_rule[rule]))
    && !is_refund && !is_rare && !verify_info?.has_already_verify
    && scene !== 20 && goods_type !== 25
}

/** "申请售后" for one of its goods. */
export function canReturnGoods(goods: OrderGoods, order: PlacedOrder, facts: OrderFacts) {
  return !isClosed(order, facts)
    && isTime(goods.status, order)
    && rules.some(rule => goods.refund_rule[rule])
    && order.refund_setting.single_refund_enable
    && order.refund_type !== '1' && !goods.is_single_refund
    && order.orderGoods[0]?.type !== CODES && goods.id !== NO_LINE
}

/** "售后详情" of one of its goods. */
export function hasReturn(goods: OrderGoods, { is_refund, refund_type, create_from, custom_order_data, orderGoods: [first] }: PlacedOrder) {
  return is_refund && goods.is_single_refund && refund_type !== '1'
    && create_from !== 80 && !(create_from === MADE_BY_STAFF && custom_order_data?.custom_order_pay_type === 0)
    && ![CODES, CROSS_BORDER].includes(first?.type ?? 0)
}
