/*
 * Checks how a change to one part of a periodic purchase affects the others, which day is the last
 * of a period, and what the calendar shows. The plan cases start from 4 deliveries of 1 piece and
 * vary the pieces, the stock and the limit.
 */
import type { Plan } from './plan'
import { expect, it } from 'vitest'
import { changeTotal, choose, dayFace, isInStock, lastDay } from './plan'

const plan: Plan = { delivery_type: '2', option_value: '4', total: 1, first_date: '2027-07-02' }
function activity(activity_stock: number, limit_buy = Infinity) {
  return { id: '1', start_time: '', end_time: '', activity_stock, rules: { delivery_type: [], options: [], limit_buy } }
}
/**
 * What a plan loses when it starts anew; its frequency and its total stay.
 */
const anew = { option_value: '', first_date: '' }

// Stock is compared with deliveries times pieces. 4 × 7 = 28 takes all of 28, so even going down
// to 6 starts anew, while of 30 the 7 fit but 4 × 8 = 32 don't. Wanting 6 at a limit of 5 comes
// back to 5, and an unchanged total keeps the plan although 4 × 5 takes all 20.
it.each([
  ['one more', 1, 2, activity(30), { total: 2 }],
  ['more than the limit', 1, 8, activity(60, 5), { total: 5 }],
  ['nothing', 3, 0, activity(30), { total: 1 }],
  ['more at the limit, where all is taken', 5, 6, activity(20, 5), { total: 5 }],
  ['one more, when the deliveries have taken all', 7, 8, activity(28), { total: 8, ...anew }],
  ['one less, then', 7, 6, activity(28), { total: 6, ...anew }],
  ['more than there is for so many deliveries', 7, 8, activity(30), { total: 8, ...anew }],
])('a buyer wants %s', (_, total, wanted, rules, changed) => {
  expect(changeTotal({ ...plan, total }, wanted, rules)).toEqual({ ...plan, ...changed })
})

it('another plan needs another first date', () => {
  expect(choose(plan, 'delivery_type', '3')).toEqual({ ...plan, delivery_type: '3', first_date: '' })
  // Choosing the value that is already set clears it.
  expect(choose(plan, 'option_value', '4')).toEqual({ ...plan, ...anew })
  // 12 × 3 = 36 is more than 30, while 10 × 3 = 30 just fits.
  expect([isInStock('12', 3, activity(30)), isInStock('10', 3, activity(30))]).toEqual([false, true])
})

// One millisecond is taken off the end, so midnight falls on the day before, even across a year,
// and noon stays.
it.each([
  ['2027-06-30 00:00:00', '2027-06-29'],
  ['2027-06-30 12:00:00', '2027-06-30'],
  ['2027-01-01 00:00:00', '2026-12-31'],
])('what ends at %s has %s as its last day', (end, day) => {
  expect(lastDay(end)).toBe(day)
})

it('the calendar marks the deliveries, and what can\'t be the first', () => {
  const deliveries = ['2027-06-16', '2027-06-23', '2027-06-30', '2027-07-07']
  // The 20th is disabled by the list, the last two by the end date; deliveries after that date
  // keep their mark.
  const faces = ['2027-06-16', '2027-06-17', '2027-06-20', '2027-06-30', '2027-07-07'].map(day => dayFace(day, deliveries, ['2027-06-20'], '2027-06-29'))
  expect(faces).toEqual([
    { isDelivery: true, info: '开始', disable: false },
    { isDelivery: false, info: '', disable: false },
    { isDelivery: false, info: '', disable: true },
    { isDelivery: true, info: '', disable: true },
    { isDelivery: true, info: '结束', disable: true },
  ])
})
