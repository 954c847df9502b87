/*
 * Decides which buttons the order's own page shows. The table mixes the shared buttons with those
 * of this page, and detailButtons first narrows it for refunded or closed-off orders, then hands
 * it to arrange with the order, its facts and the setting. The rules for returning goods come from
 * afterSale, so the page and its button agree on them.
 */
import type { OrderButton, OrderSetting } from './orderButtons'
import type { PlacedOrder } from '@/api/records/placedOrder'
import { canReturnOrder } from './afterSale'
import { buyMore, commentButton, OFFLINE, parcels, platformService, received, service, teamButton, verified } from './commonButtons'
import { arrange } from './orderButtons'
import { GROUPS_FISSION, orderFacts } from './orderFacts'

const COUPONS = 150
const MADE_BY_STAFF = 55
const UNNAMED = 8
/**
 * Types whose parcels are told at status 20; the list of orders has its own, longer set.
 */
const SENT = [0, 9, 13]

const isOnItsWay = ({ status }: { status: number }) => status === 20 || status === 30
/**
 * Orders with create_from 55 don't count as paid offline, so they get neither the payment
 * information nor the cancel button at status 1 that depends on it.
 */
const isPaidOffline = ({ pay_type, create_from }: { pay_type: number, create_from: number }) => pay_type === OFFLINE && create_from !== MADE_BY_STAFF

/**
 * The order of the entries shows on the page: cancelling is expected before paying, for example.
 */
const table: OrderButton[] = [
  { name: 'cancelOrder', text: '取消订单', show: (order, { isCancellable }) => isCancellable || (order.status === 1 && isPaidOffline(order)) },
  { name: 'offline', text: '付款信息', main: true, show: isPaidOffline },
  { name: 'showChangeTime', text: '申请改期', show: (_order, _facts, { changeTime }) => changeTime === 10 },
  { name: 'changeTimeDetail', text: '改期详情', show: (_order, _facts, { changeTime }) => changeTime === 1 || changeTime === 3 },
  buyMore,
  { name: 'payOrder', text: '立即付款', main: true, show: ({ status }) => status === 0, disabled: (_, { presale }) => Boolean(presale?.opens) },
  parcels(SENT),
  { name: 'showImgs', text: '查看处方单', show: ({ status, medicine_inquiry }) => status !== 0 && Boolean(medicine_inquiry), aside: isOnItsWay },
  { name: 'refund', text: '申请售后', show: canReturnOrder },
  service,
  { name: 'refundDetail', text: '售后详情', show: ({ refund_type }) => refund_type === '1' },
  {
    name: 'deleteOrder',
    text: '删除订单',
    // Orders of type 150 can be deleted at any status, others once refunded, closed (-1) or done
    // (30).
    show: ({ status, order_type }, { isRefunded }) => isRefunded || status === -1 || status === 30 || order_type === COUPONS,
    // Steps aside only for a plain finished order. A refunded one has no other button left, so
    // there it stays in the row.
    aside: ({ status, order_type }, { isRefunded }) => status === 30 && order_type !== COUPONS && !isRefunded,
  },
  {
    ...teamButton(({ status, activity_type }, { isTeam, hasFailed }) =>
      (isTeam && status === 10) || hasFailed || (activity_type === GROUPS_FISSION && status >= 20)),
    aside: isOnItsWay,
  },
  { name: 'goRebate', text: '查看返利', main: true, show: ({ groups_rebate_has_rebate }) => groups_rebate_has_rebate },
  received,
  verified,
  platformService,
  commentButton('立即评价'),
]

/** What the order's own page offers at its foot. */
export function detailButtons(order: PlacedOrder, setting: OrderSetting, now?: number) {
  // Worked out once, so that the filter below and the show tests judge the same facts. A fixed now
  // makes presale cases repeatable.
  const facts = orderFacts(order, now)
  // An unpaid order of activity type 8 gets no buttons at all.
  const isClosed = order.status === 0 && order.activity_type === UNNAMED
  // Removes the rest before any show test runs. The delete button's own test accepts isRefunded,
  // so it does appear.
  const left = facts.isRefunded ? table.filter(({ name }) => name === 'deleteOrder') : table
  return arrange(isClosed ? [] : left, order, facts, setting)
}
