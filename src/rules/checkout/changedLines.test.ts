/*
 * Checks the lines that are sent back after a buyer changes a number. Raw answers go through
 * `confirmedOrder`, and `changedLines` asks a callback for the new total of each line.
 */
import { expect, it } from 'vitest'
import { confirmedOrder } from '@/api/records/checkout'
import { changedLines } from './changedLines'

/**
 * Ids count from 1, and only the first goods carries a trade-in.
 */
const sent = (...totals: number[]) => totals.map((total, place) => ({ goods_id: place + 1, total, exchange_goods_total: place ? 0 : 1 }))

it.each([
  ['one more beside the trade-in', 4, { total: 3 }],
  ['one less: the trade-in goes', 2, { total: 2, deleted_exchange_goods: 1 }],
  ['another goods is changed', 3, { total: 2 }],
])('%s', (_, total, line) => {
  // Goods 1 starts at 3, trade-in included. A new total of 4 is sent as 3, an unchanged 3 as 2,
  // and 2 as 2 with the trade-in deleted.
  const { shops } = confirmedOrder({ goods_info: sent(3, 5) })
  const changed = changedLines(shops, ({ goods_id, total: before }) => goods_id === '1' ? total : before)
  expect(changed).toEqual([{ goods_id: '1', option_id: '0', ...line }, { goods_id: '2', option_id: '0', total: 5 }])
})

it('a change with one merchant keeps what the others sell', () => {
  const { shops } = confirmedOrder({ sub_shop: [{ sub_shop_id: 1, goods_info: [{ goods_id: 1, total: 1 }] }, { sub_shop_id: 2, goods_info: [{ goods_id: 2, total: 2 }] }] })
  expect(changedLines(shops, ({ total }) => total + 1).map(({ total }) => total)).toEqual([2, 3])
})
