import type { Ending } from './pay'
import type { Amount } from '@/common/price'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { auto, replace } from '@/router/navigate'
import { ask } from '@/runtime/dialog'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { useSettingStore } from '@/store/setting'
import { pay } from './pay'

/** An order that was placed, and waits for its money. */
export interface UnpaidOrder {
  /** Several when it buys from several merchants. */
  ids: string[]
  /** The type of its goods. */
  type: string
  dispatch_type: string
  activity_type: number
  pay_price: Amount
  /** Of a presale: 0 while the deposit is due, 1 for the rest. */
  presell_pay_type?: number
  isDeposit?: boolean
  /** Placed a moment ago: whoever gives up paying is asked, and led to the orders. */
  isNew?: boolean
  /** So many minutes it waits. */
  closesAfter?: string
}

const quiet = { errorToast: false }

async function givesUp({ isNew, closesAfter }: UnpaidOrder) {
  if (!isNew) return true
  const text = closesAfter && `您的订单在${closesAfter}分钟内未支付将被取消，请尽快完成支付`
  const goesOn = await ask({ title: text && '确定取消订单吗？', text: text || '确定取消订单吗？', okText: '我再想想', cancelText: '去意已决' })
  return !goesOn
}

/** Where the buyer goes when paying has ended; a new order has no other page yet. */
const ways: Partial<Record<Ending, (order: UnpaidOrder) => unknown>> = {
  paid({ ids, dispatch_type, type, isDeposit }) {
    toast('支付成功')
    return replace({ path: '/pagesOrder/paySuccess', query: { id: ids.join(), dispatch_type: isDeposit ? '' : dispatch_type, type } })
  },
  settled: ({ ids }) => auto({ path: '/pagesOrder/detail', query: { order_id: ids[0]! } }),
  offline: ({ ids }) => replace({ path: '/pagesOrder/offlinePay', query: { order_id: ids.join() } }),
  cancelled: ({ isNew }) => isNew && replace({ path: '/pagesOrder/list', query: { status: 'all' } }),
}

/** Lets the buyer pay an order, and leads on to where that has ended. */
export async function payOrder(order: UnpaidOrder) {
  const setting = useSettingStore()
  const { ids, activity_type, presell_pay_type } = order
  const order_id = ids.length > 1 ? ids : ids[0]
  const answer = await withLoading(orderApi.getPayList({ order_id, activity_type: activity_type || undefined, presell_pay_type }))
  if (!ok(answer)) return

  const { balance_text, trade: { cash_on_delivery_content } } = setting.systemSetting
  const questions: Partial<Record<string, string>> = { balance: `确定用${balance_text}支付吗？`, delivery: `确定${cash_on_delivery_content}？` }
  const ending = await pay({
    ...answer.payList,
    question: method => questions[method],
    pay: pay_type => orderApi.pay({ order_id: setting.is_merchant ? ids : order_id, pay_type }, quiet),
    check: pay_type => orderApi.orderPayResult({ order_id, pay_type }, quiet),
    checksAll: true,
    isFree: !order.isDeposit && !Number(order.pay_price),
    givesUp: () => givesUp(order),
  })
  await ways[ending]?.(order)
  return ending
}
