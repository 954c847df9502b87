/*
 * Checks that a wanted number is held between zero and the most a buyer can have, with a reason
 * when it was too many.
 */
import { expect, it } from 'vitest'
import { totalWithin } from './totalWithin'

// Stock is the reason only when an active limit lies above it, as 9 does above 3.
it.each([
  [4, { stock: 10, buy_limit: true, single_max_buy: 3 }, 3, '最多限购3件'],
  [4, { stock: 3, buy_limit: true, single_max_buy: 9 }, 3, '库存不足'],
  [3, { stock: 2, buy_limit: false, single_max_buy: 1 }, 2, '最多限购2件'],
  [3, { stock: 5, buy_limit: true, single_max_buy: 0 }, 3, ''],
  [-1, { stock: 5, buy_limit: false, single_max_buy: 0 }, 0, ''],
])('%i of %j is %i', (wanted, line, total, message) => {
  expect(totalWithin(wanted, { ...line, single_min_buy: 0 })).toEqual({ total, message })
})
