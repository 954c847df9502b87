/*
 * Checks the facts of an order and the wording of its invoice, starting from records as the server
 * sends them. The reader cleans the values and infoRows drops what is blank, so the expected rows
 * depend on both.
 */
import type { orderDetail as orderReader } from '@/api/records/orderDetail'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { orderDetail } from '@/api/records/orderDetail'
import { infoRows, invoiceWords } from './infoRows'

type SentOrder = Sent<typeof orderReader>

/**
 * The server's way to say that a time isn't set. Payment and finish times then read "-", while a
 * delivery time gets no row.
 */
const NEVER = '0000-00-00 00:00:00'
const TIME = '2027-01-03 10:00:00'

// A serial number of "0" gives no row either. The finish time appears only at status 30, and a
// delivery time needs dispatch type 20 or 30, so the courier order in "paid with a card" has none.
it.each<[what: string, SentOrder, rows: string[]]>([
  ['unpaid', { order_serial_no: '0', order_no: 'A1', pay_time: NEVER, finish_time: NEVER }, ['订单编号 A1', '支付时间 -']],
  ['done', { status: '30', pay_time: TIME, finish_time: NEVER }, [`支付时间 ${TIME}`, '完成时间 -']],
  ['to be picked up', { order_serial_no: 18, dispatch_type: 20, extra_package: { delivery_time: TIME } }, ['取单号 18', `自提时间 ${TIME}`]],
  ['sent at no special time', { dispatch_type: '30', extra_package: { delivery_time: NEVER } }, []],
  ['paid with a card', { dispatch_type: '10', extra_package: { delivery_time: TIME }, extra_discount_rules_package: [{ coupon: {} }, { gift_card: { card_id: 7, card_title: '春茶卡', card_no: 'G7' } }] }, ['礼品卡名称 春茶卡', '礼品卡号 G7']],
  ['from abroad', { order_type: '130', cross_border: { warehouse: '宁波仓' } }, ['发货仓库 宁波仓']],
])('facts of an order: %s', (_, sent, rows) => {
  expect(infoRows(orderDetail(sent), '礼品卡').map(({ title, text }) => `${title} ${text}`)).toEqual(rows)
})

it('tells an invoice in one line and in several', () => {
  const words = (invoice_info: SentOrder['invoice_info']) => invoiceWords(orderDetail({ invoice_info }))
  expect(words({ is_electronic: '2', is_company: 2, title: '拾味' })).toEqual({ short: '电子 企业 拾味', long: '发票类型：电子发票\n抬头类型：企业\n发票抬头：拾味' })
  // Without a stated kind the long text falls back to paper, while the short one leaves the word
  // out.
  expect(words({ is_electronic: 0, is_company: '1', title: '小满' })).toEqual({ short: '个人 小满', long: '发票类型：纸质发票\n抬头类型：个人\n发票抬头：小满' })
  // An empty list is how the server sends an order without an invoice.
  expect(words([])).toBeUndefined()
})
