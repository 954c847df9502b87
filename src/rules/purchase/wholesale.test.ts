/*
 * Checks the wholesale rules from numbers to display: rounding to whole lots, the text that
 * refuses a small order, and the grouping of options into shelves. Goods pass through `saleOf`
 * first, so a case sends just the fields it is about and the readers fill in the rest.
 */
import { expect, it } from 'vitest'
import { saleOf } from './saleForTests'
import { wholeLots, whyTooFew } from './wholesaleNumbers'
import { shelvesOf } from './wholesaleShelves'

// 23 wanted makes ceil(2.3) = 3 lots, so 30; 100 wanted is held to floor(9.5) = 9 lots, so 90.
it.each([
  ['one lot from nothing', 10, 10],
  ['no more than the last whole lot', 100, 90],
  ['a whole lot for a part of it', 23, 30],
  ['no lot of which only a part is there', 93, 90],
  ['none', 0, 0],
])('lots of 10 out of 95: %s', (_, wanted, total) => expect(wholeLots(wanted, 10, 95)).toBe(total))

const atLeastTen = { wholesale_number_limit: 10, has_option: 1 }
const mixed = { ...atLeastTen, wholesale_mix: '1', wholesale_mix_number: '50', wholesale_mix_price: 500 }

// Without mixing, 900.00 doesn't help an option with 5. With it, 35 pieces at 499.99 miss both
// limits, while 50 pieces or 1000.00 is enough alone. The unit 件 isn't sent: it comes from the
// reader.
it.each([
  ['enough of each option', atLeastTen, [10, 30], '9.00', ''],
  ['too few of one', atLeastTen, [5, 50], '900.00', '单品10件起批'],
  ['too few in all', mixed, [5, 30], '499.99', '单品10件起批，混批50件或500元起批'],
  ['enough in all', mixed, [5, 45], '9.00', ''],
  ['enough money', mixed, [5], '1000.00', ''],
  ['too few without options', { ...mixed, has_option: 0 }, [9], '9.00', '单品10件起批，混批50件起批'],
])('an order of wholesale goods has %s', (_, goods, totals, amount, reason) => {
  expect(whyTooFew(saleOf({ data: { goods } }).detail.data.goods, totals, amount)).toBe(reason)
})

const level = (...ids: number[]) => ({ items: ids.map(id => ({ id, title: `款${id}` })) })
const step = (value: number) => [{ number: 1, value }]
/**
 * 12 stands before 11 so that a result sorted by id would fail.
 */
const [colours, sizes, lengths] = [level(12, 11), level(5, 6), level(1)]
const goods = { data: { goods: { price: '8.00', stock: 7, wholesale_step_data: step(8) } }, activity: { member_price: '7.50' } }

it('shows each option once, those with the same first item together', () => {
  const shown = (options: Parameters<typeof saleOf>[2]) => shelvesOf(saleOf(goods, {}, options)).map(({ item, rows, steps }) =>
    [item?.id, steps[0]?.value, ...rows.map(({ option_id, title, price }) => `${option_id} ${title} ${price}`)])

  expect(shown({})).toEqual([[undefined, '8', '0 数量 7.50']])
  expect(shown({ spec: [colours], options: { 11: { id: 1, price: 3 }, 12: { id: 2, price: 4, activity: { member_price: { min_price: '3.80' } } } } }))
    .toEqual([[undefined, '8', '2 款12 3.80', '1 款11 3']])
  // The first level's id comes second in these keys, so the shelf can't be found by position. Its
  // steps are those of the first option that fits.
  expect(shown({ spec: [colours, sizes], options: { '5,12': { id: 1, price: 3, wholesale_step_data: step(2) }, '6,12': { id: 2, price: 4 }, '6,11': { id: 3, price: 5 } } }))
    .toEqual([['12', '2', '1 款5 3', '2 款6 4'], ['11', undefined, '3 款6 5']])
  // The title follows the order of the levels (5, then 1), not that of the key; item 11 keeps a
  // shelf without rows.
  expect(shown({ spec: [colours, sizes, lengths], options: { '1,5,12': { id: 1, price: 3 } } }))
    .toEqual([['12', undefined, '1 款5，款1 3'], ['11', undefined]])
})
