/*
 * Checks what the detail page of a refund derives from its record: the buttons, the title with its
 * note, the deadline and the rows of facts. Each record goes through refundDetail first, so the
 * tables can mix numbers with strings such as status "3".
 */
import { expect, it } from 'vitest'
import { refundDetail } from '@/api/records/refund'
import { deadlineOf, refundButtons, statusWords } from './refundFacts'
import { refundRows } from './refundRows'

/**
 * `rest` lands beside the refund, where platform_join and goods_info are read.
 */
const detailOf = (refund: object, rest = {}) => refundDetail({ refund, ...rest })
const [MONEY, RETURN, EXCHANGE] = [1, 2, 3]

// Goods are on their way back at status 3 of a return but at status 2 of an exchange; status 3 of
// an exchange means that the other goods were sent. An insurance return takes away the parcel
// button at once, and the cancel button only when its own status is 2.
it.each([
  ['waits for the merchant', { status: '0', refund_type: MONEY }, '取消申请'],
  ['the goods are on their way back', { status: 3, refund_type: RETURN }, '取消申请 修改快递单号'],
  ['the same in an exchange', { status: 2, refund_type: EXCHANGE }, '取消申请 修改快递单号'],
  ['with a courier of the insurance', { status: 2, refund_type: EXCHANGE, freight_insurance_return_id: 7, freight_insurance_return_status: '2' }, ''],
  ['the insurance has no courier yet', { status: 2, refund_type: EXCHANGE, freight_insurance_return_id: 7, freight_insurance_return_status: 1 }, '取消申请'],
  ['other goods were sent', { status: '3', refund_type: '3' }, '取消申请 确认收货换货物品'],
  ['refused', { status: -1, refund_type: MONEY }, '申请平台维权 修改申请'],
  ['done', { status: 10, refund_type: RETURN }, ''],
])('buttons: %s', (_, refund, texts) => {
  const shown = refundButtons(detailOf(refund, { platform_join: 1 }), true)
  expect(shown.map(({ text }) => text).join(' ')).toBe(texts)
})

it('only a mall of merchants has a platform to turn to', () => {
  // A refused application has two buttons at most; the one that stays here changes the
  // application.
  expect(refundButtons(detailOf({ status: -1 }, { platform_join: 1 }), false)).toHaveLength(1)
  expect(refundButtons(detailOf({ status: -1 }, { platform_join: '0' }), true)).toHaveLength(1)
})

// The last row has no entry under "2/2" or "2", so title and note are empty and only the joining
// space is left.
it.each([
  [{ status: 1, refund_type: RETURN }, '商家通过审核 请在1天05分03秒内发货并填写物流信息'],
  [{ status: -1, refund_type: EXCHANGE, reject_reason: '已拆封' }, '商家已拒绝 拒绝理由:已拆封'],
  [{ status: 2, refund_type: RETURN }, ' '],
])('%o in words', (refund, words) => {
  const { title, note } = statusWords(detailOf(refund).refund, '1天05分03秒')
  expect(`${title} ${note}`).toBe(words)
})

it('time runs for whoever has the next step, where the shop has set an end', () => {
  const times = { timeout_cancel: '2027-05-01 18:30:00', auto_check_time: '2027-04-01 08:00:00' }
  // In order: the merchant's time, no queue, the buyer's time, a status without a deadline, and an
  // empty time. A queue_id of "0" must count as none.
  const ends = [{ status: 0 }, { status: 1, queue_id: '0' }, { status: 1, queue_id: 5 }, { status: 3, queue_id: 5 }, { status: 0, auto_check_time: '' }]
    .map(refund => deadlineOf(detailOf({ ...times, ...refund }).refund))
  // Date counts months from zero, so 3 is April and 4 is May.
  expect(ends).toEqual([new Date(2027, 3, 1, 8).getTime(), undefined, new Date(2027, 4, 1, 18, 30).getTime(), undefined, undefined])
})

// An exchange shows no amount, credits or reason, even with 30 credits and a voucher's type.
it.each([
  ['goods and credits', { refund_type: MONEY, credit: '30' }, 0, '处理方式 退款金额 退款积分 退款说明 申请时间'],
  ['a voucher', { refund_type: MONEY }, '23', '处理方式 退款金额 退款原因 退款说明 申请时间'],
  ['an exchange', { refund_type: EXCHANGE, credit: 30 }, '23', '处理方式 退款说明 申请时间'],
  ['refunded by the shop itself', { refund_type: MONEY, is_refund_one: 1 }, 0, '处理方式 退款金额'],
])('what is told of %s', (_, refund, type, titles) => {
  const written = { refund_type_text: '退款', reason: '过期', content: '漏液', create_time: '2027-01-01 08:00:00' }
  const rows = refundRows(detailOf({ ...written, ...refund }, { goods_info: [{ type }] }), '积分')
  expect(rows.map(({ title }) => title).join(' ')).toBe(titles)
})
