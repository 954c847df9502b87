/*
 * Checks which code an order shows, how it looks, how long it is valid and what became of several
 * codes. Orders pass through the reader first, and where the rules need facts these are derived
 * from the same record, so a case fails if either step changes.
 */
import type { orderDetail as orderReader } from '@/api/records/orderDetail'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { orderDetail } from '@/api/records/orderDetail'
import { orderFacts } from './orderFacts'
import { codeValidity, verifyCode, verifyCountList, verifyRecordList } from './verifyCode'

type SentOrder = Sent<typeof orderReader>

// The number is the state of the code itself, apart from the order's status. With -1 an order at
// status 20 is still open but not usable, hence dim. Order type 50 goes by the code's state alone,
// so 9 stays good although the order is at 30.
it.each<[what: string, SentOrder, used: number, look: string]>([
  ['unpaid', { status: '0' }, 0, 'none'],
  ['ready', { status: '20' }, 0, 'good'],
  ['too late', { status: '20' }, -1, 'dim 已过期'],
  ['used', { status: '30' }, 10, 'struck 已核销'],
  ['returned', { status: '-1', orderGoods: [{ refund_status: 10 }] }, 0, 'struck 已退款'],
  ['used once of several times', { status: '30', order_type: '50' }, 9, 'good'],
])('code of an order: %s', (_, sent, status, look) => {
  const order = orderDetail({ ...sent, verify_info: { code: '12345678', status } })
  const code = verifyCode(order, orderFacts(order))
  // Usable implies open, so it has to be asked first; otherwise good codes would be called dim.
  const state = !code ? 'none' : code.isUsable ? 'good' : code.isOpen ? 'dim' : 'struck'
  expect([state, ...(code?.stamp ? [code.stamp.text] : [])].join(' ')).toBe(look)
})

it('shows no code before the team is complete', () => {
  const hasCode = (sent: SentOrder) => orderFacts(orderDetail({ dispatch_type: '20', ...sent })).hasCode
  // A team order waits while its status is 10 and has its code at 20; without a team, 10 is
  // enough.
  expect([hasCode({ status: 10 }), hasCode({ status: '10', activity_type: '3' }), hasCode({ status: 20, activity_type: 3 })]).toEqual([true, false, true])
})

/**
 * As an end this has to be read as empty, since the span becomes "长期有效" only when one of its sides
 * is.
 */
const NEVER = '0000-00-00 00:00:00'
const [FROM, UNTIL] = ['2027-01-01 08:00:00', '2027-04-01 08:00:00']

it.each<[what: string, SentOrder, validity?: string]>([
  ['goods that are fetched', { orderGoods: [{ type: '0' }] }],
  ['visits', { orderGoods: [{ type: '5' }], verify_info: { counting_time_limit_start: FROM, counting_time_limit_end: UNTIL } }, `${FROM} 至 ${UNTIL}`],
  ['visits without an end', { orderGoods: [{ type: '5' }], verify_info: { counting_time_limit_start: FROM, counting_time_limit_end: NEVER } }, '长期有效'],
  ['a coupon of the neighbourhood', { goods_type: '20', use_start_time: FROM, use_end_time: UNTIL }, `${FROM} 至 ${UNTIL}`],
  ['a reservation', { goods_type: 25, form_data: { date: '2027-01-05', start_time: '10:00', end_time: '11:00' } }, '2027-01-05 10:00-11:00'],
])('when a code can be used: %s', (_, sent, validity) => {
  const order = orderDetail({ status: '20', ...sent })
  expect(codeValidity(order, orderFacts(order))).toBe(validity)
})

it('tells what has become of several codes', () => {
  // The flags overlap on purpose: used beats expired, and so does cancelled. The last code has no
  // flag and still waits to be used.
  const coupons = verifyCountList(orderDetail({
    goods_type: '20',
    status: 30,
    verify_info: { can_verify_num: 1, all_code_log: [{ is_verify: 1, is_expir: '1', store_name: '总店' }, { is_cancel: 1, is_expir: 1 }, { is_expir: '1' }, {}] },
  }))
  expect(coupons?.left).toBe('1次')
  expect(coupons?.codes.map(({ state }) => state)).toEqual(['已核销', '已失效', '已到期', '待核销'])

  // Here -1 stands for no limit, and an empty list of codes gives no result at all, whatever
  // number is left.
  const visits = (counting_can_use_number: string, verify_counting_code = [{ code: '1' }]) => verifyRecordList(orderDetail({ verify_counting_code, verify_info: { code: '1', counting_can_use_number } }))
  expect([visits('-1')?.left, visits('3')?.left, visits('3', [])]).toEqual(['无限次', '3', undefined])
})
