/*
 * Names an order's state by looking up its status; a full return overrides the status, some
 * entries need the order's facts, and an unlisted status gives an empty text.
 */
import type { OrderFacts } from './orderFacts'

const states: Partial<Record<number, string | ((facts: OrderFacts) => string)>> = {
  0: '待付款',
  1: '待商家确认',
  10: ({ isForming }) => isForming ? '待成团' : '待发货',
  11: '部分发货',
  20: ({ isAtPoint, verifyWord }) => isAtPoint ? `待${verifyWord}` : '待收货',
  30: '已完成',
  [-1]: '已关闭',
}

/** The state of an order in words. */
export function statusText(status: number, facts: OrderFacts) {
  const text = facts.isRefunded ? '售后完成' : states[status] ?? ''
  return typeof text === 'string' ? text : text(facts)
}
