import type { OrderFacts } from './orderFacts'
import type { OrderDetail } from '@/api/records/orderDetail'

const PERIODIC = 16

/** What the countdown of an unpaid order leads to, before and after the time. */
export function countWords({ presale }: OrderFacts): [before: string, after: string] {
  if (presale?.opens) return ['请在', '后开始支付尾款']
  return presale?.ends ? ['活动将于', '后结束，请尽快支付'] : ['请在', '内完成支付，超时订单自动取消']
}

function whyClosed({ groups_rebate_has_rebate, cancel_reason, refund_reason, pay_time }: OrderDetail, { hasFailed, isAtPoint, isLocalLife }: OrderFacts) {
  if (groups_rebate_has_rebate) return '拼团失败，系统将自动为您退款返利'
  if (hasFailed) return '拼团失败，系统将自动为您退款'
  const reason = cancel_reason || refund_reason
  if (reason) return isAtPoint ? `取消原因：${reason}` : reason
  return isLocalLife && pay_time === '-' ? '订单支付超时' : ''
}

/** What the state of an order means for the buyer; nothing where it says all. */
export function stateNote(order: OrderDetail, facts: OrderFacts) {
  if (facts.isRefunded) return '订单申请售后完成，订单关闭'
  if (order.status === -1) return whyClosed(order, facts)
  if (order.is_need_change_date) return '已过期可申请延期'
  if (order.status !== 10) return ''
  if (facts.isForming) return '订单已完成支付，等待成团'
  return facts.isFormed ? '拼团成功，等待发货' : '订单支付完成，正在准备为您发货'
}

/** How far a delivery within the city is, and when it comes. Kind "0" is brought by the shop, which tells less. */
export function cityDelivery({ dispatch_type, status, express, activity_type, intracity_status_text, expect_delivery_time }: OrderDetail, is_merchant: boolean) {
  const kind = express?.city_distribution_type ?? ''
  const isKnown = ['1', '2', '3', '4'].includes(kind)
  if (dispatch_type !== '30' || ![20, 30].includes(status) || !(isKnown || (is_merchant && kind === '0'))) return
  const time = status === 20 ? expect_delivery_time : ''
  const state = isKnown ? intracity_status_text : status === 30 ? '商品已送达' : ''
  return {
    text: [state, time && '预计送达时间：'].filter(Boolean).join('，'),
    time,
    /** It has a page of its own. */
    isFollowed: isKnown && activity_type !== PERIODIC,
  }
}
