/*
 * Turns sent orders into records with the reader, derives their facts, and compares the notes,
 * countdown words and delivery texts that come out. Values are sent now as strings, now as
 * numbers, so the cases also depend on the reader evening them out. The presale cases hand over a
 * fixed present, because the facts otherwise take the clock's.
 */
import type { orderDetail as orderReader } from '@/api/records/orderDetail'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { orderDetail } from '@/api/records/orderDetail'
import { orderFacts } from './orderFacts'
import { cityDelivery, countWords, stateNote } from './stateNote'

type SentOrder = Sent<typeof orderReader>

/**
 * The zero date has to come out of the reader as "-": the note about a payment that ran out
 * compares `pay_time` with that.
 */
const closed = { status: '-1', pay_time: '0000-00-00 00:00:00' }
const failed = { ...closed, activity_type: '4', groups_rebate_data: { id: 7, success: '2' } }

// Several rows hold two reasons at once and so pin which wins: a full return beats the buyer's
// `cancel_reason`, and that beats `refund_reason`. One unreturned item is enough to keep an order
// from counting as returned.
it.each<[what: string, SentOrder, note: string]>([
  ['sent', { status: '20' }, ''],
  ['paid', { status: '10' }, '订单支付完成，正在准备为您发货'],
  ['team that forms', { status: 10, activity_type: 3, groups_data: { success: '0' } }, '订单已完成支付，等待成团'],
  ['complete team', { status: 10, activity_type: '3', groups_data: { success: 1 } }, '拼团成功，等待发货'],
  ['team that has failed', failed, '拼团失败，系统将自动为您退款'],
  ['failed team with a rebate', { ...failed, groups_rebate_has_rebate: 1 }, '拼团失败，系统将自动为您退款返利'],
  ['closed by the buyer', { ...closed, cancel_reason: '不想要了', refund_reason: '无货' }, '不想要了'],
  ['closed before it was picked up', { ...closed, dispatch_type: '20', refund_reason: '无货' }, '取消原因：无货'],
  ['never paid, of the neighbourhood', { ...closed, goods_type: '23' }, '订单支付超时'],
  ['all returned', { ...closed, cancel_reason: '不想要了', orderGoods: [{ refund_status: '11' }, { refund_status: 10 }] }, '订单申请售后完成，订单关闭'],
  ['partly returned', { status: '20', orderGoods: [{ refund_status: '10' }, { refund_status: 0 }] }, ''],
  ['a date that has passed', { status: '20', is_need_change_date: 1 }, '已过期可申请延期'],
])('note under the state: %s', (_, sent, note) => {
  const order = orderDetail(sent)
  expect(stateNote(order, orderFacts(order))).toBe(note)
})

// The present is 10 January. A start on the 15th is still ahead, so it is counted to; with the
// start past, the end on the 20th is; with both past, `auto_close_time` on the 11th takes over.
it.each([
  ['2027-01-15 00:00:00', '2027-01-20 00:00:00', '请在…后开始支付尾款', 15],
  ['2027-01-05 00:00:00', '2027-01-20 00:00:00', '活动将于…后结束，请尽快支付', 20],
  ['2027-01-05 00:00:00', '2027-01-08 00:00:00', '请在…内完成支付，超时订单自动取消', 11],
])('a presale from %s to %s counts on', (pay_final_start_time, end_time, words, day) => {
  const facts = orderFacts(orderDetail({
    status: '0',
    activity_type: '1',
    auto_close_time: '2027-01-11 00:00:00',
    presell_data: { type: '0', status: 1 },
    extra_discount_rules_package: [{ presell: { pay_final_start_time, end_time } }],
  }), new Date(2027, 0, 10).getTime())
  expect(countWords(facts).join('…')).toBe(words)
  expect(facts.countsTo).toBe(new Date(2027, 0, day).getTime())
})

it('follows deliveries within the city, of merchants also those that they bring themselves', () => {
  // `sent` is spread last so that a case can replace the defaults, as the one with status 30 does.
  const told = (sent: SentOrder, is_merchant = false) => cityDelivery(
    orderDetail({ dispatch_type: '30', status: '20', intracity_status_text: '骑手已取货', expect_delivery_time: '18:30', ...sent }),
    is_merchant,
  )
  expect(told({ express: { city_distribution_type: 2 } })).toEqual({ text: '骑手已取货，预计送达时间：', time: '18:30', isFollowed: true })
  expect(told({ express: { city_distribution_type: '2' }, activity_type: '16' })?.isFollowed).toBe(false)
  expect(told({ express: { city_distribution_type: '0' } })).toBeUndefined()
  // Kind "0" has no state while under way, and the empty part is dropped before joining, so the
  // text doesn't begin with a comma.
  expect(told({ express: { city_distribution_type: '0' } }, true)).toEqual({ text: '预计送达时间：', time: '18:30', isFollowed: false })
  expect(told({ express: { city_distribution_type: '0' }, status: '30' }, true)?.text).toBe('商品已送达')
  expect(told({ express: { city_distribution_type: '1' }, status: 10 })).toBeUndefined()
})
