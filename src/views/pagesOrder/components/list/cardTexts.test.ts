/*
 * Checks the texts of an order's card. The records go through placedOrder first, as the mall sends
 * them with numbers in strings, so that conversion is tested along with the texts.
 */
import { expect, it } from 'vitest'
import { placedOrder } from '@/api/records/placedOrder'
import { orderFacts } from '@/rules/order/orderFacts'
import { countText, dueOf, validityOf } from './cardTexts'

it('a presale with a deposit is paid in steps, each with its own amount and end', () => {
  // The order itself stays unpaid with status 0; only the step of the presale varies.
  const sent = (status: number) => ({
    status: '0',
    activity_type: '1',
    pay_price: '100.00',
    auto_close_time: '2027-01-10 00:30:00',
    presell_data: { type: '0', status, front_price: '20.00', final_price: '80.00' },
    extra_discount_rules_package: JSON.stringify([{ presell: { pay_final_start_time: '2027-01-15 00:00:00', end_time: '2027-01-20 00:00:00' } }]),
  })
  // Each pair is the presale's status and a day in January 2027, which stands in for the current
  // time.
  const steps = [[0, 10], [1, 10], [1, 16], [1, 21]].map(([status, day]) => {
    const order = placedOrder(sent(status!))
    const facts = orderFacts(order, new Date(2027, 0, day).getTime())
    const { text, price } = dueOf(order)
    return [text, price, new Date(facts.countsTo ?? 0).getDate(), countText(facts)]
  })
  // The final payment is open from the 15th to the 20th. On the 10th the countdown runs to its
  // start, on the 16th to its end; on the 21st both are past, and it falls back to auto_close_time
  // on the 10th.
  expect(steps).toEqual([
    ['待支付预售款', '20.00', 10, '后订单关闭'],
    ['待支付尾款', '80.00', 15, '后开始支付尾款'],
    ['待支付尾款', '80.00', 20, '后活动结束'],
    ['待支付尾款', '80.00', 10, '后订单关闭'],
  ])
})

/**
 * The end is no date, so it has to come out as the text it is.
 */
const visits = { time_limit_start: '2027-01-01 08:00:00', time_limit_end: '长期有效' }
// Status 10 is just too low for visits, which need more than 10 outside an activity. The start
// made of zeros must reach validityOf as empty, or the result would be a range.
it.each([
  ['a reservation', { goods_type: '25', form_data: { date: '2027-02-01' } }, '2027-02-01'],
  ['visits', { status: '20', orderGoods: [{ type: '5' }], verify_counting: visits }, '2027-01-01至长期有效'],
  ['visits that nobody has sent', { status: '10', orderGoods: [{ type: '5' }], verify_counting: visits }, undefined],
  ['a coupon of the neighbourhood', { status: '20', orderGoods: [{ type: '23' }], use_start_time: '2027-01-01 00:00:00', use_end_time: '2027-03-01 00:00:00' }, '2027-01-01至2027-03-01'],
  ['one without an end', { status: '20', orderGoods: [{ type: '23' }], use_start_time: '0000-00-00 00:00:00' }, '长期有效'],
  ['ordinary goods', { status: '20', orderGoods: [{ type: '0' }] }, undefined],
])('when an order can be used: %s', (_, sent, text) => {
  expect(validityOf(placedOrder(sent))).toBe(text)
})
