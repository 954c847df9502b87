/*
 * Checks the first fault that an application form reports, and the sentence about where refunded
 * money goes. Both tables pass raw values through refundApplyInfo, so numbers and strings are
 * mixed.
 */
import { expect, it } from 'vitest'
import { refundApplyInfo } from '@/api/records/refund'
import { faultOf, moneyNote } from './refundForm'

/**
 * The price paid is 80.00 in these rows, so 80.01 is just too much.
 */
const about = (goods_type: number | string, refund_price = {}) => refundApplyInfo({ order: { goods_type }, refund_price: { price: '80.00', ...refund_price } })
const [GOODS, VOUCHER] = [0, '23']

// An empty string means no fault. A missing amount is found by its text and an excess by its
// number, so "0.00" passes and "" doesn't.
it.each([
  ['complete', 1, GOODS, { price: '80', content: '漏液' }, ''],
  ['without an amount', 2, GOODS, { price: '', content: '漏液' }, '退款金额不能为空'],
  ['more than was paid', 1, GOODS, { price: '80.01', content: '漏液' }, '退款金额不能大于订单金额'],
  ['only credits come back', 1, GOODS, { price: '0.00', content: '漏液' }, ''],
  ['an exchange costs nothing', 3, GOODS, { price: '', content: '尺码不合适' }, ''],
  ['without a story', 3, GOODS, { content: '  ', reasons: ['漏液'] }, '请输入换货说明'],
  ['a voucher without a reason', 1, VOUCHER, { content: '不去了' }, '请选择退款原因'],
  ['a voucher without a story', 1, VOUCHER, { reasons: ['不去了'] }, ''],
])('an application: %s', (_, type, goods_type, form, fault) => {
  expect(faultOf({ price: '80.00', content: '', reasons: [], ...form }, type, about(goods_type))).toBe(fault)
})

// A deduction of "0.00" drops out of the sentence. With is_can_edit the note ends in what is
// returned first, otherwise in the freight.
it.each([
  [{ balance_deduct: '0.00' }, ''],
  [{ balance_deduct: 12, dispatch_price: '6.00' }, '退款金额内含余额抵扣12元，运费6.00元'],
  [{ balance_deduct: '12.00', gift_card_deduct: '5.00', is_can_edit: '1' }, '退款金额内含余额抵扣12.00元,礼品卡抵扣5.00元，部分退款时优先退还余额'],
])('what %o goes back to', (price, note) => {
  const words = { balance_text: '余额', card_title: '礼品卡', credit_text: '积分', tihuoka: '提货卡', intracity: '同城配送' }
  expect(moneyNote(about(GOODS, price).refund_price, words)).toBe(note)
})
