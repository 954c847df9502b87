/*
 * Follows an appointment from choosing times, through how late they can be booked and what they
 * cost, to how many fit in one order. Slots and sales are built by the readers and helpers from
 * loosely typed values, and the results are compared as the buyer would see them.
 */
import type { ChosenSlot } from './appointmentSlots'
import { expect, it } from 'vitest'
import { bookableTime } from '@/api/records/appointment'
import { memberPriceAt, pricedByTime } from './appointmentPrices'
import { bookableAfter, startOf, toggleSlot, whyNotBooked } from './appointmentSlots'
import { buyBounds } from './buyBounds'
import { saleOf } from './saleForTests'
import { wareOf } from './ware'

const slot = (id: number, timestemp: string, start = '10:00') => ({ ...bookableTime({ id, start, stock: '3', sale: 1 }), timestemp })
const named = (slots: ChosenSlot[]) => slots.map(({ timestemp, id }) => `${timestemp} ${id}`)

// A slot is the same only if day and id both match, so id 1 on the next day counts as another.
// Each call starts from the same `chosen`, which works because toggling returns a new list.
it('takes a time, or several, and lets go of what is tapped again', () => {
  const chosen = toggleSlot([], slot(1, '2027-01-31'), true)
  expect(chosen).toMatchObject([{ stock_now: 2, total: 1 }])
  expect(named(toggleSlot(chosen, slot(1, '2027-02-01'), true))).toEqual(['2027-01-31 1', '2027-02-01 1'])
  expect(named(toggleSlot(chosen, slot(1, '2027-02-01'), false))).toEqual(['2027-02-01 1'])
  expect(toggleSlot(chosen, slot(1, '2027-01-31'), false)).toEqual([])
})

const halfAnHour = { interval_time_type: 1, interval_time_detail: '30', interval_time_company: 1 }
const twoDays = { interval_time_type: '1', interval_time_detail: 2, interval_time_company: '2' }

// The slot begins at 10:00 on 1 February and has to start strictly later than now plus the lead.
// At 09:29:59 half an hour leads to 09:59:59, which is just in time; two days from 30 January
// 10:00 hit the start exactly, which is too late.
it.each([
  ['until it begins', {}, '2027-02-01 09:59:59', true],
  ['not when it begins', {}, '2027-02-01 10:00:00', false],
  ['half an hour before', halfAnHour, '2027-02-01 09:29:59', true],
  ['not less than two days before', twoDays, '2027-01-30 10:00:00', false],
])('a time can be booked %s', (_, appointment, now, isOpen) => {
  const { goods } = saleOf({ data: { goods: { appointment } } }).detail.data
  expect(startOf(slot(1, '2027-02-01')) > bookableAfter(now, goods.appointment)).toBe(isOpen)
})

const forMembers = (min_price: number | string) => ({ activity: { member_price: { min_price } } })

it('costs what its times cost', () => {
  // The range for members comes from the times, 8 and 9, and replaces the 0 to 9 that was sent
  // with the activity.
  const single = pricedByTime(saleOf({ data: { goods: { min_price: '10.00', max_price: '12.50' } }, activity: { member_price: { min_price: 0, max_price: 9 }, time_list: { 7: { min_price: 8 }, 8: { min_price: 9 } } } }))
  expect(wareOf(single)).toMatchObject({ price: '8.00-9.00', isMemberPrice: true })
  expect([memberPriceAt(single, '7'), memberPriceAt(single, '6')]).toEqual(['8.00', undefined])

  // Prices of times override an option's own 1, while the third option has no times and keeps its
  // 5.00. The stock of 0 becomes `Infinity`, because stock is counted per time.
  const options = { 1: { price: 1, appointment: [{ id: 7, price: 12.5 }, { id: 8, price: '10' }] }, 2: { price: 1, stock: 0, appointment: [{ id: 9, price: 8, ...forMembers(6) }] }, 3: { price: '5.00' } }
  const several = pricedByTime(saleOf({ data: { goods: { has_option: '1' } } }, {}, { options }))
  expect(Object.values(several.options.options).map(option => wareOf(several, option))).toMatchObject([{ price: '10.00-12.50' }, { price: '6.00', stock: Infinity }, { price: '5.00' }])
  expect([memberPriceAt(several, '9'), memberPriceAt(several, '7')]).toEqual(['6.00', undefined])
})

// The bounds for a single order, 2 and 3, decide here; the stock of 9 and `max_buy` of 10 are too
// wide to matter.
it.each([[1, '起购2件'], [3, ''], [4, '单次最多限购3件']])('%i places in one order: %s', (total, reason) => {
  const sale = saleOf({ data: { goods: { stock: 9, ext_field: { buy_limit: 1, max_buy: 10, single_min_buy: 2, single_max_buy: 3 } } } })
  expect(whyNotBooked(total, buyBounds(sale, {}), '件')).toBe(reason)
})
