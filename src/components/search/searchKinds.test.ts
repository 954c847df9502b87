/*
 * Checks which parts of a page's query each kind of search keeps.
 */
import { expect, it } from 'vitest'
import { searchKinds } from './searchKinds'

// The left-out parts matter as much: `card_id` gives way to `from`, orders drop `status`, and a
// quick buy turns `id` into `quick_id`.
it.each([
  ['goods', { from: 'coupon', coupon_id: '7', card_id: '3' }, { from: 'coupon', coupon_id: '7' }],
  ['goods', { card_id: '3', option_id: '4', sub_shop_id: '5', wholesale_mix: '1' }, { card_id: '3', option_id: '4', sub_shop_id: '5', wholesale_mix: '1' }],
  ['goods', { from: 'giftCard', giftCard_id: '8', quick_id: '9' }, { from: 'giftCard', giftCard_id: '8', quick_id: '9' }],
  ['orders', { from: 'coupon', coupon_id: '7', sub_shop_id: '5', status: 'pay' }, { from: 'coupon', coupon_id: '7', sub_shop_id: '5' }],
  ['quickBuy', { id: '9', from: 'coupon' }, { quick_id: '9' }],
] as const)('a search for %s from a page with %o stays in %o', (kind, query, scope) => {
  expect(searchKinds[kind].scope(query)).toEqual(scope)
})
