/*
 * Takes orders from unpaid to paid. Starting a payment marks the orders as owed; the balance
 * settles them at once, while other ways wait until the result is asked for and the money has
 * arrived. A bank transfer instead puts them in status 1 with the buyer's proof. Several orders
 * can be paid together, and then they pass or fail as one.
 */
import type { MallMember } from '../members/members'
import type { Params } from '../server/params'
import type { MallOrder } from './orders'
import { generalApi } from '@/api/generalApi'
import { BALANCE_TOO_LOW_CODE } from '@/api/http/resultCodes'
import { orderApi } from '@/api/orderApi'
import { systemSetting } from '@/api/records/settings'
import { record } from '@/common/read'
import { payerOf } from '../members/guests'
import { members } from '../members/members'
import { hasArrived } from '../members/payments'
import { listOf } from '../server/params'
import { refuse, serve, serveMember } from '../server/serve'
import { hoursFromNow } from '../server/time'
import { account } from './account'
import { ordersOf } from './orders'
import { awaitsDeposit, isTooEarly, takeDeposit } from './presale'

const PAID_BEFORE = 221039
const OFFLINE = '50'

const sumOf = (orders: MallOrder[]) => orders.reduce((sum, { pay }) => sum + pay, 0)
/**
 * Ids that aren't the member's drop out silently, so callers must check for an empty result.
 */
const wanted = (member: MallMember, ids: string[]) => ordersOf(member).filter(({ id }) => ids.includes(id))

/** Codes and credit elsewhere are there at once. */
const isData = ({ lines }: MallOrder) => lines.every(({ product }) => ['1', '2', '6'].includes(String(product!.row.type)))

/**
 * Callers check beforehand that the orders may be paid; nothing is refused here.
 */
export function settle(orders: MallOrder[], pay_type: string) {
  for (const order of orders) {
    order.isOwed = false
    // A presale that still awaits its deposit takes only that. Any other order becomes paid:
    // pickup goes straight to 20, the rest to 10, and orders made up of data alone override both
    // with 30.
    if (awaitsDeposit(order)) takeDeposit(order)
    else Object.assign(order, { status: order.dispatch_type === '20' ? 20 : 10, paid: Date.now(), pay_type, ...(isData(order) && { status: 30, done: Date.now() }) })
  }
}

// Within an activity the bank transfer is switched off.
serveMember(orderApi.getPayList, ({ activity_type }) => ({
  payList: { balance: { enable: '1' }, wechat: { enable: 1 }, alipay: { enable: '1' }, offline: { enable: activity_type ? 0 : 1, alias: '对公转账' }, delivery: { enable: 0 } },
}))

serve(orderApi.pay, (params, call) => {
  const member = payerOf(call)
  const ids = listOf(params, 'order_id')
  const orders = wanted(member, ids)
  // Any status but 0 counts as settled, closed ones too, so a single such order stops the whole
  // payment.
  if (!orders.length || orders.some(({ status }) => status)) return refuse('订单不存在或已支付')
  if (orders.some(isTooEarly)) return refuse('尾款支付尚未开始')
  const sum = sumOf(orders)
  // Has to come before the ways part, because the result handler settles only orders that are
  // owed.
  for (const order of orders) order.isOwed = true
  if (params.pay_type === 'offline') return { data: { ...account, pay_price: sum.toFixed(2) } }
  // The joined ids are the key under which the arrival is looked up later, so their order matters.
  if (params.pay_type !== 'balance') return { data: { order_id: ids.join() } }
  const left = Number(member.balance) - sum
  // With 20.00 on the balance and 30.00 due, left is -10: the balance stays as it was and the
  // orders remain owed.
  if (left < 0) return refuse('余额不足', BALANCE_TOO_LOW_CODE)
  member.balance = left.toFixed(2)
  settle(orders, 'balance')
  return {}
})

serve(orderApi.orderPayResult, (params, call) => {
  const ids = listOf(params, 'order_id')
  const orders = wanted(payerOf(call), ids)
  // Settling clears isOwed, so asking again doesn't settle an order twice.
  if (params.pay_type !== 'balance' && hasArrived(ids.join())) settle(orders.filter(({ isOwed }) => isOwed), params.pay_type!)
  if (!orders.length) return refuse('订单不存在')
  if (orders.every(({ status }) => status === -1)) return refuse('订单已关闭', PAID_BEFORE)
  // A presale with its deposit paid may still have status 0, so deposited counts as well. Once its
  // final payment has begun, isOwed makes it unpaid again until the money comes.
  return orders.every(({ status, deposited, isOwed }) => !isOwed && (status || deposited)) ? {} : refuse('订单未支付')
})

/** The shop looks at its account later. */
serveMember(orderApi.setoffline, (params, { member }) => {
  const orders = wanted(member, listOf(params, 'order_id'))
  if (!orders.length || orders.some(({ status }) => status)) return refuse('订单不存在或已支付')
  // The proof is added to a copy of what the buyer sent, so the remark and contact from the order
  // survive.
  orders.forEach(order => Object.assign(order, { isOwed: false, status: 1, pay_type: OFFLINE, sent: { ...order.sent, pay_proof: listOf(params, 'pay_proof').join(), pay_remark: params.remark } }))
  return {}
})

/** A link with the order's token opens it to whoever pays. */
const byLink = ({ order_id, shop_token }: Params) => shop_token ? Array.from(members.values()).flatMap(ordersOf).find(({ id, status }) => id === order_id && !status) : undefined

// Searches the orders of all members for an unpaid one, since whoever pays need not be the buyer.
serve(generalApi.getAliInfo, (params, { shop }) => {
  const order = byLink(params)
  if (!order) return refuse('订单不存在或已支付')
  return { data: { shop_name: record(systemSetting)(shop.settings).basic.name, pay_price: order.pay.toFixed(2), order_no: order.order_no, create_time: hoursFromNow(0) } }
})
serve(generalApi.getAlipayTrade, params => byLink(params) ? { data: { tradeNO: `T${params.order_id}` } } : refuse('订单不存在或已支付'))
