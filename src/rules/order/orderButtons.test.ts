/*
 * Compares the buttons of one order in the list and on its own page. An order is written as the
 * server sends it, read by placedOrder, and both results are turned into short texts. Time and
 * setting are fixed, so that only the order and a case's own setting make the difference.
 */
import type { OrderSetting } from './orderButtons'
import type { placedOrder as orderReader } from '@/api/records/placedOrder'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { placedOrder } from '@/api/records/placedOrder'
import { detailButtons } from './detailButtons'
import { listButtons } from './listButtons'

/**
 * Takes out the forms that aren't records with fields, so that cases can be spread and extended.
 */
type SentOrder = Exclude<Sent<typeof orderReader>, string | never[] | null>

/**
 * 10 January 2027 in local time, as months count from 0. It lies between the opening dates of 5
 * and 15 January used below.
 */
const now = new Date(2027, 0, 10).getTime()
const setting: OrderSetting = { is_merchant: false, takesComments: true, miandan: '免单', verifySetting: { verify_perm: true, verify_buyers_independent: true } }
/**
 * Refund and return are allowed, exchange isn't; one way is enough for "申请售后". Numbers and strings
 * are mixed on purpose of the reader's input.
 */
const allowed = { exchange: 0, refund: '1', return: 1 }

/** As the server sends it, by courier unless it says otherwise. */
function orderOf({ type = '0', refund_status = 0, ...sent }: SentOrder & { type?: string, refund_status?: number }) {
  // The type and refund status go to the single goods, the rest to the order. The spread is last,
  // so a case can replace the courier or any other default.
  return placedOrder({ dispatch_type: '10', is_refund: '0', orderGoods: [{ id: '1', type, refund_status, refund_rule: allowed }], ...sent })
}

/** The row, "|", and what stands under "更多"; a button that is off in brackets. */
function words({ row, more }: ReturnType<typeof detailButtons> | ReturnType<typeof listButtons>) {
  const texts = (buttons: typeof row | typeof more) => buttons.map(({ text, disabled }) => disabled ? `(${text})` : text).join(' ')
  // Nothing on one side of the bar means that no button stands there; "|" alone is an order
  // without buttons.
  return `${texts(row)}|${texts(more)}`
}

const pickUp = { dispatch_type: '20', status: '20' }
/**
 * The status is that of the presale; the order itself stays unpaid. At 0 the deposit is due and
 * paying is possible at once, at 1 the opening date decides.
 */
function deposit(status: number, opens: string) {
  return {
    status: '0',
    activity_type: '1',
    presell_data: { type: 0, status },
    extra_discount_rules_package: [{ presell: { pay_final_start_time: opens, end_time: '2027-01-20 00:00:00' } }],
  }
}

// The columns are the case, the order, the buttons in the list, those on the page, and a setting
// of its own where needed. Some cases pin down differences: a member card has no buttons in the
// list but two on its page, and a returned order keeps "再来一单" only in the list. In "done, of the
// neighbourhood" four buttons ask for a place in the page's row; three get one and "平台客服" moves
// behind the bar.
it.each<[string, SentOrder & { type?: string, refund_status?: number }, string, string, Partial<OrderSetting>?]>([
  ['unpaid', { status: '0' }, '取消订单 去支付|', '取消订单 立即付款|'],
  ['unpaid member card', { status: '0', order_type: '90' }, '|', '取消订单 立即付款|'],
  ['presale whose deposit is due', deposit(0, '2027-01-15 00:00:00'), '取消订单 去支付|', '取消订单 立即付款|'],
  ['presale whose rest is due later', deposit(1, '2027-01-15 00:00:00'), '(去支付)|', '(立即付款)|'],
  ['presale whose rest is due now', deposit(1, '2027-01-05 00:00:00'), '去支付|', '立即付款|'],
  ['paid outside of the app, not seen yet', { status: '1', pay_type: 50 }, '取消订单 付款信息|', '取消订单 付款信息|'],
  ['paid', { status: 10 }, '|', '申请售后|'],
  ['team that still forms', { status: '10', activity_type: 3, groups_team_info: { id: 7, success: '0' } }, '查看团详情|', '查看团详情|'],
  ['team that has failed', { status: '-1', activity_type: 4, groups_rebate_data: { id: 7, success: '2' } }, '删除订单|', '删除订单 查看团详情|'],
  ['free order', { status: '10', activity_type: 6, groups_fission_data: { success: 1 } }, '查看免单详情|', '申请售后 查看免单详情|'],
  ['partly sent', { status: '11' }, '查看物流|', '查看物流|'],
  ['sent', { status: '20' }, '查看物流 确认收货|', '查看物流 申请售后 确认收货|'],
  ['sent by a source without parcels', { status: '20', create_from: 80 }, '确认收货|', '确认收货|'],
  ['ready to be picked up', pickUp, '查看券码 确认自提|', '申请售后 确认自提|'],
  ['for any number of visits', { ...pickUp, type: '5', verify_counting: { times_can_use: '-1', settings: { refund_status: 1 } } }, '查看券码 售后客服|', '售后客服|'],
  ['a merchant who verifies', { ...pickUp, type: '1', verify_info: { verify_service: '1', verify_setting: { verify_buyers_independent: '1' } } }, '查看券码 确认核销|', '申请售后 确认核销|', { is_merchant: true }],
  ['a merchant who does not', pickUp, '|', '申请售后|', { is_merchant: true }],
  ['done', { status: '30', can_once_more: 1, refund_setting: { refund_time_status: '1' } }, '再来一单 评价|查看物流 删除订单', '再来一单 立即评价|查看物流 删除订单'],
  ['done, and the shop takes it back', { status: '30', refund_setting: { refund_time_status: 1 } }, '评价|查看物流 删除订单', '申请售后 立即评价|查看物流 删除订单'],
  ['done, of the neighbourhood', { status: '30', goods_type: '20', can_once_more: 1, pay_type: '50' }, '再来一单 评价 平台客服|查看物流 付款信息 删除订单', '付款信息 再来一单 立即评价|查看物流 删除订单 平台客服'],
  ['returned', { status: '30', can_once_more: 1, refund_status: 11 }, '再来一单 删除订单|查看物流', '删除订单|'],
  ['closed', { status: -1 }, '删除订单|', '删除订单|'],
  ['paid in a video channel', { status: '20', order_type: '140' }, '|', '查看物流 申请售后 确认收货|'],
  ['a visit whose date can be changed', { ...pickUp, type: '25', goods_type: '25' }, '查看券码 确认核销 平台客服|', '申请改期 确认核销 平台客服|', { changeTime: 10 }],
])('buttons of an order: %s', (_, sent, inList, onItsPage, own) => {
  const order = orderOf(sent)
  // The case's own setting wins over the common one, field by field.
  const shop = { ...setting, ...own }
  // Both places get the same order, setting and time, and one comparison shows both results when
  // it fails.
  expect([words(listButtons(order, shop, now)), words(detailButtons(order, shop, now))]).toEqual([inList, onItsPage])
})
