/*
 * Calls `tileGoods` with one tile that has no `goods` and one whose list is empty; both come back
 * with an empty list.
 */
import { expect, it, vi } from 'vitest'
import { goodApi } from '@/api/goodApi'
import { tileGoods } from './goods'

it('asks for nothing on behalf of a tile without goods, for that would be the whole shop', async () => {
  const ask = vi.spyOn(goodApi, 'goodList')
  const widget = { id: 'tileGoods', _comIndex_: '', params: {}, style: {}, data: [{}, { goods: [] }] }
  expect(await tileGoods(widget)).toEqual({ data: [{ goods: [] }, { goods: [] }] })
  expect(ask).not.toHaveBeenCalled()
})
