/*
 * Keeps the order lists of members and the changes that buyers can make to an order. Reading goes
 * through one function, which fills in past orders the first time an old customer has none, then
 * filters by tab and search words and cuts out a page. Changes work on the same stored orders and
 * check the status before they touch anything. The handlers are registered in loops as the module
 * loads.
 */
import type { MemberCall } from '../server/call'
import type { Params } from '../server/params'
import type { MallOrder, OrderStatus } from './orders'
import type { Operation } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { products } from '../goods/goods'
import { optionsOf } from '../goods/options'
import { addressesOf } from '../members/addresses'
import { refuse, serveMember } from '../server/serve'
import { hoursFromNow } from '../server/time'
import { addOrder, orderOf, ordersOf } from './orders'
import { rowOf } from './rows'

const HOUR = 3600000
const PAGE_SIZE = 10

type Past = [status: OrderStatus, goods: number[], hoursAgo: number, rest?: Partial<MallOrder>]
/** What members have bought who have been with the shop for a while; the newest comes last. */
const past: Past[] = [
  [-1, [203], 2000],
  [30, [102, 202], 900, { done: 1, commented: true }],
  [11, [306], 480, { activity_type: 16, sent: { periodic_delivery_type: '2', periodic_goods_num: '2', periodic_option_value: '4', periodic_first_date: hoursFromNow(-360).slice(0, 10) } }],
  [30, [310, 308], 400, { done: 1 }],
  [11, [401, 402], 60],
  [20, [201], 50],
  [20, [503], 30, { dispatch_type: '20' }],
  [10, [105], 20],
  [10, [303], 6, { activity_type: 3 }],
  [20, [207], 4, { dispatch_type: '30' }],
  [0, [504, 506], 0.2],
]

function linesOf(ids: number[]) {
  // Counts grow with the place, so the second goods is ordered twice. A missing product would fail
  // here; one without options gets option id 0 and its own price.
  return ids.map((goods_id, place) => {
    const product = products.find(({ id }) => id === String(goods_id))!
    const [option] = optionsOf(product)
    return { id: String(place + 1), goods_id: product.id, option_id: option?.id ?? '0', total: place + 1, selected: true, quick_id: '', exchange_id: '', store: '', form: '', product, option, price: (option ?? product).price }
  })
}

/** The member's orders; an old customer has some from before. */
export function allOrders({ member }: Pick<MemberCall, 'member'>) {
  const orders = ordersOf(member)
  // Members who have ordered already are left alone, and so are those whose order_num is zero or
  // empty.
  if (orders.length || !Number(member.order_num)) return orders
  // Runs from oldest to newest, because addOrder puts each order at the front.
  for (const [status, goods, hours, rest] of past) {
    const lines = linesOf(goods)
    const sum = lines.reduce((total, { price, total: count }) => total + price * count, 0)
    const placed = Date.now() - hours * HOUR
    // The entry's own fields come after the defaults to override them. Its done is a mere flag, so
    // the real time must be spread last: an order placed 400 hours ago was done 72 hours later,
    // 328 hours ago. Payment comes one minute after placing, and only for a status above 0.
    addOrder(member, {
      status,
      lines,
      goods: sum,
      off: { coupon: 0, gift_card: 0, credit: 0, balance: 0 },
      freight: 0,
      pay: sum,
      store: '',
      activity_type: 0,
      dispatch_type: '10',
      sent: { buyer_name: '林小满', buyer_mobile: '13800000001' },
      address: addressesOf(member)[0],
      placed,
      paid: status > 0 ? placed + HOUR / 60 : undefined,
      pay_type: 'wechat',
      ...rest,
      ...(rest?.done && { done: placed + 72 * HOUR }),
    })
  }
  // Relies on this being the very array that addOrder fills; a copy would still be empty.
  return orders
}

/** By the part of the list's address that names them. */
const tabs: Record<string, (order: MallOrder) => boolean> = {
  // An order in status 1 shows up under this tab alone.
  all: () => true,
  pay: ({ status }) => status === 0,
  send: ({ status }) => status === 10 || status === 11,
  pick: ({ status }) => status === 20,
  finish: ({ status }) => status === 30,
  delete: ({ status }) => status === -1,
}

function fits({ order_no, lines, address }: MallOrder, words: string) {
  // Empty words match every order. A missing address or name joins as an empty text, so it does no
  // harm.
  return [order_no, address?.name, address?.mobile, ...lines.map(({ product }) => product!.title)].join().includes(words)
}

function listOf(isMeant: (order: MallOrder) => boolean) {
  return ({ page, keywords = '' }: Params, call: MemberCall) => {
    // Filtering comes before paging, so the total counts all matches and not just those on the
    // page.
    const found = allOrders(call).filter(order => isMeant(order) && fits(order, keywords))
    // Page 2 starts at index 10, and a missing page counts as the first.
    const from = (Number(page ?? 1) - 1) * PAGE_SIZE
    return {
      list: found.slice(from, from + PAGE_SIZE).map(order => rowOf(order, call)),
      total: String(found.length),
      comment_setting: { order_comment: '1' },
    }
  }
}

const operations = { all: orderApi.allOrderList, pay: orderApi.payOrderList, send: orderApi.sendOrderList, pick: orderApi.pickOrderList, finish: orderApi.finishOrderList, delete: orderApi.deleteOrderList }
// Both tables must have the same keys: a name without a tab would fail only when its list is asked
// for.
for (const [name, operation] of Object.entries(operations)) serveMember(operation, listOf(tabs[name]!))

const GONE = refuse('订单不存在')

/** What a buyer can make of an order, by its state before and after. */
const changes: { operation: Operation, from: OrderStatus[], to: OrderStatus }[] = [
  { operation: orderApi.cancelOrder, from: [0, 1], to: -1 },
  { operation: orderApi.finishOrder, from: [20], to: 30 },
  { operation: orderApi.confirmVerify, from: [20], to: 30 },
]
for (const { operation, from, to } of changes) {
  // Requests name the order by either parameter; order_id wins when both are there.
  serveMember(operation, ({ id, order_id = id }, { member }) => {
    // Looks at stored orders only, so past ones are found once allOrders has added them.
    const order = orderOf(member, order_id)
    // An order in status 10 can't be cancelled, for example, since only 0 and 1 lead to -1.
    if (!order || !from.includes(order.status)) return refuse('订单状态已变更')
    Object.assign(order, { status: to, ...(to === 30 && { done: Date.now() }) })
    return {}
  })
}

serveMember(orderApi.deleteOrder, ({ id }, { member }) => {
  const orders = ordersOf(member)
  const place = orders.findIndex(order => order.id === id && [30, -1].includes(order.status))
  if (place < 0) return GONE
  // Cuts the order out of the stored array itself, which later requests read again.
  orders.splice(place, 1)
  return {}
})
