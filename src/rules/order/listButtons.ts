/*
 * Decides which buttons an order has in the list of orders. The table holds the shared buttons and
 * those of the list, each with its own show test; listButtons first takes out what a refund rules
 * out, then lets arrange apply the tests. The rules differ from those of the order's own page in
 * places, so a change to one table doesn't reach the other.
 */
import type { OrderAction, OrderButton, OrderSetting } from './orderButtons'
import type { PlacedOrder } from '@/api/records/placedOrder'
import { buyMore, commentButton, OFFLINE, parcels, platformService, received, service, teamButton, verified } from './commonButtons'
import { arrange } from './orderButtons'
import { GROUPS, GROUPS_FISSION, GROUPS_REBATE, orderFacts } from './orderFacts'

const TOP_UP = 6
const MEMBER_CARD = 90
const IN_VIDEO_CHANNEL = 140
/**
 * Type 8 is told of here at status 20, but not on the order's own page.
 */
const SENT = [0, 8, 9, 13]

const isDone = ({ status }: { status: number }) => status === 30

const table: OrderButton<OrderAction>[] = [
  buyMore,
  {
    name: 'cancelOrder',
    text: '取消订单',
    // An unpaid member card (90) can't be cancelled from the list, while its own page allows it.
    // Status 1 with offline payment can be cancelled too.
    show: ({ status, order_type, pay_type }, { isCancellable }) => (isCancellable && order_type !== MEMBER_CARD) || (status === 1 && pay_type === OFFLINE),
  },
  {
    name: 'payOrder',
    text: '去支付',
    main: true,
    show: ({ status, order_type }) => status === 0 && order_type !== MEMBER_CARD,
    // A presale whose final payment hasn't opened keeps its button, switched off.
    disabled: (_, { presale }) => Boolean(presale?.opens),
  },
  parcels(SENT),
  {
    name: 'getVerifyInfo',
    text: '查看券码',
    // With merchants the order must name its verifying service; elsewhere the shop's setting
    // decides. Both need status 20 and a pick-up point.
    show: ({ status, verify_info }, { isAtPoint }, { is_merchant, verifySetting }) =>
      status === 20 && isAtPoint && (is_merchant ? Boolean(verify_info?.verify_service) : verifySetting.verify_perm),
  },
  verified,
  received,
  teamButton(({ status, activity_type }) => status === 10 && [GROUPS, GROUPS_REBATE].includes(activity_type)),
  { ...teamButton(({ status, activity_type }) => [10, 20, 30].includes(status) && activity_type === GROUPS_FISSION), aside: isDone },
  { name: 'offline', text: '付款信息', main: true, show: ({ pay_type }) => pay_type === OFFLINE, aside: ({ status }) => status === 20 || status === 30 },
  {
    name: 'deleteOrder',
    text: '删除订单',
    show: ({ status }, { isRefunded }) => isRefunded || status === -1 || status === 30,
    // A finished order hides this among the further buttons, a refunded one keeps it in the row.
    aside: (order, { isRefunded }) => isDone(order) && !isRefunded,
  },
  { name: 'toDetail', text: '查看详情', show: ({ status, orderGoods: [first] }) => status !== 0 && first?.type === TOP_UP },
  commentButton('评价'),
  service,
  platformService,
]

/** All that is left in sight once the goods went back. */
const afterReturn: OrderAction[] = ['buyMore', 'deleteOrder']

/** What a card of the order list offers. */
export function listButtons(order: PlacedOrder, setting: OrderSetting, now?: number) {
  const facts = orderFacts(order, now)
  // After a refund a button stays if it is named above or would stand aside anyway. A finished,
  // refunded order thus keeps "查看物流" under the further buttons. Staying isn't enough to be seen:
  // the show test still follows.
  const isLeft = ({ name, aside }: OrderButton<OrderAction>) => !facts.isRefunded || afterReturn.includes(name) || aside?.(order, facts, setting)
  // Orders of type 140 get no buttons in the list, though their own page has some.
  return arrange(order.order_type === IN_VIDEO_CHANNEL ? [] : table.filter(isLeft), order, facts, setting)
}
