/*
 * Carries out what the buttons of an order ask for, looked up by the name of the action. Handlers
 * that change an order wait for the outcome and tell the host only when it succeeded, so that the
 * page doesn't refresh for nothing. Others lead to another page, or hand pop-ups to the host,
 * which shows them. The table keeps no state: what a handler needs comes from the order and the
 * host.
 */
import type { PlacedOrder } from '@/api/records/placedOrder'
import type { Popup } from '@/composables/usePopupQueue'
import type { OrderAction } from '@/rules/order/orderButtons'
import { media } from '@/api/http/media'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { previewImage } from '@/components/media/previewImage'
import { rewardsFor } from '@/components/reward/rewardsFor'
import { buyMore } from '@/flows/order/buyMore'
import { changeOrder } from '@/flows/order/changeOrder'
import { payOrder } from '@/flows/pay/payOrder'
import { callPhone } from '@/platform/phone'
import { auto } from '@/router/navigate'
import { GROUPS, GROUPS_FISSION, GROUPS_REBATE, orderFacts } from '@/rules/order/orderFacts'
import { withLoading } from '@/runtime/loading'
import { orderCode } from '../code/orderCode'
import { platformService, visitService } from './servicePopups'

/** What the page does with what has become of the order. */
export interface OrderHost {
  changed: () => unknown
  /**
   * Takes the place of `changed` after a deletion, and gets the order so that the page can tell
   * which one is gone.
   */
  deleted: (order: PlacedOrder) => unknown
  /** Shows pop-ups over the page. */
  call: (popups: Popup[]) => void
  /** Activities whose orders aren't rewarded here. */
  unrewarded: number[]
}

const CALL = 2
/**
 * An activity without an entry has no team page, and `groupsDetail` then does nothing.
 */
const teamPages: Partial<Record<number, string>> = {
  [GROUPS]: '/pagesGoods/groups/detail',
  [GROUPS_REBATE]: '/pagesGoods/groupsRebate/detail',
  [GROUPS_FISSION]: '/pagesGoods/groupsFission/detail',
}

/** What the buttons of an order do. */
export const orderActions: Record<OrderAction, (order: PlacedOrder, host: OrderHost) => unknown> = {
  async payOrder(order, { changed }) {
    // An order without goods has no `first`; its type is then sent as an empty string.
    const { id, dispatch_type, activity_type, pay_price, presell_data, orderGoods: [first] } = order
    const { presale } = orderFacts(order)
    // Stops before any payment is started while the presale has `opens` set.
    if (presale?.opens) return
    const ending = await payOrder({
      ids: [id],
      type: String(first?.type ?? ''),
      dispatch_type,
      activity_type,
      pay_price,
      presell_pay_type: presale && presell_data?.status,
      isDeposit: presale?.isDeposit,
    })
    // With any other ending the host hears nothing, and the page stays as it is.
    if (ending === 'settled') changed()
  },
  async cancelOrder(order, { changed }) {
    if (await changeOrder('cancel', order)) changed()
  },
  // The order of steps matters: `rewardsFor` claims as soon as it is called, not when its pop-ups
  // are shown, so it must wait until the receipt is confirmed.
  async sendOrder(order, { changed, call, unrewarded }) {
    if (!await changeOrder('receive', order)) return
    changed()
    if (!unrewarded.includes(order.activity_type)) call(rewardsFor(order.id, 'received'))
  },
  async confirmVerify(order, { changed }) {
    if (await changeOrder('verify', order)) changed()
  },
  async deleteOrder(order, { deleted }) {
    if (await changeOrder('delete', order)) deleted(order)
  },
  buyMore,

  toDetail: ({ id: order_id }) => auto({ path: '/pagesOrder/detail', query: { order_id } }),
  offline: ({ id: order_id }) => auto({ path: '/pagesOrder/offlinePay', query: { order_id, type: 'edit' } }),
  // One line of goods without `is_multi` leads straight to its package. Two lines, or one with
  // `is_multi`, lead to the list, where `id` is the order's.
  express({ id, activity_type, orderGoods }) {
    const [first] = orderGoods
    return auto(first && orderGoods.length === 1 && !first.is_multi
      ? { path: '/pagesOrder/package/detail', query: { package_id: first.package_id, order_id: id } }
      : { path: '/pagesOrder/package/list', query: { id, activity_type: String(activity_type) } })
  },
  // For a single line `id` is that of the goods line, while the list gets the order's id as
  // `order_id`.
  comment({ id: order_id, goods_type, orderGoods }) {
    const [first] = orderGoods
    return auto(first && orderGoods.length === 1
      ? { path: '/pagesOrder/comment/index', query: { id: first.id, goods_type: String(goods_type) } }
      : { path: '/pagesOrder/comment/list', query: { order_id, goods_type: String(goods_type) } })
  },
  async refund({ id: order_id }) {
    // The server is asked first, and the refund page opens only when it agrees.
    if (ok(await withLoading(orderApi.refundInfo({ order_id })))) await auto({ path: '/pagesOrder/refund/start', query: { order_id } })
  },
  refundDetail: ({ id: order_id }) => auto({ path: '/pagesOrder/refund/detail', query: { order_id } }),
  groupsDetail({ activity_type, team }) {
    const path = teamPages[activity_type]
    return path && team && auto({ path, query: { team_id: team.id } })
  },
  goRebate: ({ id }) => auto({ path: '/pagesGoods/groupsRebate/reward', query: { id } }),

  getVerifyInfo: (order, { call }) => call([orderCode(order.id, orderFacts(order).verifyWord)]),
  verifyCounting({ visits }, { call }) {
    // Type 2 dials the number at once; any other type shows the shop's text or picture. Without
    // `visits` nothing happens.
    if (visits) return visits.refund_click_type === CALL ? callPhone(visits.refund_phone_number) : call([visitService(visits)])
  },
  platformService: (_, { call }) => call([platformService]),
  showImgs: ({ medicine_inquiry }) => medicine_inquiry && previewImage([media(medicine_inquiry.order_file_url)]),
}
