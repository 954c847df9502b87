/*
 * Pins how chosen items lead to an option, which items are disabled, what is chosen from the start
 * and how much stock the terms leave. optionsFor comes first: it replaces the stock of the options
 * with what is left on the sale's terms, and disabledItems and firstChoice judge by that number.
 */
import type { Terms } from './sale'
import type { activities } from '@/api/records/activity'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { disabledItems, firstChoice, optionOf, optionsFor } from './options'
import { saleOf } from './saleForTests'

const item = (id: number) => ({ id, title: String(id) })
/**
 * Colours are the first level but have the higher ids, so choosing 12 and then 5 must find the key
 * "5,12". The sort has to be numeric, as text would put 12 before 5.
 */
const colours = { title: '颜色', items: [item(12), item(13)] }
const sizes = { title: '尺码', items: [item(5), item(6)] }
/** By the ids in ascending order, whichever level they stand on. */
const twoLevels = { '5,12': { id: 1, stock: 3 }, '6,12': { id: 2, stock: '0' }, '5,13': { id: 3, stock: 9 }, '6,13': { id: 4, stock: '9' } }

it('finds an option by its items and disables those that would end in one that is sold out', () => {
  const sale = saleOf({}, {}, { spec: [colours, sizes], options: twoLevels })
  const options = optionsFor(sale)
  const disabled = (...choose: string[]) => disabledItems(sale.options, options, choose)

  expect(optionOf(options, ['12', '5'])?.id).toBe('1')
  // An open level is an empty text, which makes the key ",12", and no option has that.
  expect(optionOf(options, ['12', ''])).toBeUndefined()
  // A level is judged once the other levels are chosen, so nothing is disabled yet.
  expect(disabled('', '')).toEqual([])
  expect(disabled('12', '')).toEqual(['6'])
  expect(disabled('', '6')).toEqual(['12'])
  // A level's own choice doesn't count when it is judged: colour 12 is tried with size 6 and has 0
  // left, though 13 is chosen.
  expect(disabled('13', '6')).toEqual(['12'])
  expect(disabled('12', '5')).toEqual(['6'])

  // With a single level there is no other to wait for, so sold-out items are disabled at once.
  const one = saleOf({}, {}, { spec: [colours], options: { 12: { stock: 0 }, 13: { stock: 1 } } })
  expect(disabledItems(one.options, optionsFor(one), [''])).toEqual(['12'])
})

it('chooses by itself where a level has one item, unless that is sold out', () => {
  const first = (options: Parameters<typeof saleOf>[2], sale = saleOf({}, {}, options)) => firstChoice(sale.options, optionsFor(sale))
  expect(first({ spec: [{ items: [item(12)] }, sizes], options: twoLevels })).toEqual(['12', ''])
  // Levels are filled from left to right. 12 is taken while the size is still open; then 6 is
  // tried with it, has 0 left and stays unchosen.
  expect(first({ spec: [{ items: [item(12)] }, { items: [item(6)] }], options: twoLevels })).toEqual(['12', ''])
  expect(first({ spec: [{ items: [item(12)] }, { items: [item(5)] }], options: twoLevels })).toEqual(['12', '5'])
})

/**
 * The two stocks differ from each other and from the option's 6, so a result shows which one was
 * used.
 */
const part = { activity_stock: 2, presell_stock: '4', price: 5 }
const activity = { seckill: part, workDiscount: part, presell: part, credit_shop: { id: 71, credit_shop_stock: 1 } }

// Option 8 takes part in the activities and option 9 doesn't, so 9 has 0 left wherever an activity
// or the credit shop sells. The presale row needs no activeName.
it.each<[string, Sent<typeof activities>, Terms, [taking: number, other: number]]>([
  ['alone', { seckill: { id: 1, goods_info: { 8: part } } }, {}, [6, 6]],
  ['at the price of a seckill', { seckill: { id: 1, goods_info: { 8: part } } }, { activeName: 'seckill' }, [2, 0]],
  ['for colleagues, who take from the whole stock', { workDiscount: { id: 1, goods_info: { 8: part } } }, { activeName: 'workDiscount' }, [6, 0]],
  ['in a presale, from which there is no way out', { presell: { id: 1, goods_info: { 8: part } } }, {}, [4, 0]],
  ['in a package', {}, { packagePriceOptions: ['9'] }, [0, 6]],
  ['for credits', {}, { creditGoods: '3' }, [1, 0]],
])('%s an option has what is left of it there', (_, activities, terms, stocks) => {
  const sale = saleOf({ activity: activities }, terms, { options: { 1: { id: 8, stock: 6, activity }, 2: { id: 9, stock: 6 } } })
  expect(Object.values(optionsFor(sale)).map(option => option?.stock)).toEqual(stocks)
})
