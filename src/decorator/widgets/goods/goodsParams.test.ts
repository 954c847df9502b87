/*
 * Runs `getParams` over the ways a shop can choose goods; null stands for a choice that is
 * incomplete, for which nothing may be asked.
 */
import type { GoodsWidget } from './goodsParams'
import { expect, it } from 'vitest'
import { getParams } from './goodsParams'

/**
 * The entry without a `gid` drops out, so these three give two ids and a `pagesize` of 2.
 */
const picked = [{ gid: '9' }, {}, { gid: '3' }]

it.each<[string, GoodsWidget['params'], GoodsWidget['data'], object | null]>([
  ['picked goods, in their order', { goodsdata: 0, goodssort: '3' }, picked, { id: ['9', '3'], pagesize: 2, sort: '' }],
  ['picked goods without any', { goodsdata: '0' }, [{}], null],
  ['a category, the cheapest first', { goodsdata: '1', cateid: 5, goodssort: '3', goodsnum: 8 }, picked, { category_id: 5, sort: 'price', by: 'asc', pagesize: 8 }],
  ['no category', { goodsdata: 1, cateid: '' }, picked, null],
  ['no group', { goodsdata: 2 }, picked, null],
  ['hot goods', { goodsdata: 4, goodssort: 1 }, [], { is_hot: 1, sort: 'sales', by: 'desc' }],
  ['hot goods by name', { goodsdata: 'is_hot' }, [], { is_hot: 1 }],
])('asks for %s', (_, params, data, asked) => {
  // `toMatchObject` compares just the fields that a row names, so `page` or `get_activity` may be
  // there too.
  const found = getParams({ id: 'goods', _comIndex_: '', params, style: {}, data })
  if (asked) expect(found).toMatchObject(asked)
  else expect(found).toBeNull()
})
