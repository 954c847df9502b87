/*
 * Checks that cart.list brings differently shaped lists into the same shops with groups, which
 * linesOf then flattens. The second test does the same for wholesale goods down to their units.
 */
import { expect, it } from 'vitest'
import { cart } from '@/api/records/cart'
import { wholesaleList } from '@/api/records/wholesaleList'
import { linesOf } from './cartLines'

const line = (id: string) => ({ id, title: `goods ${id}` })
/**
 * One ordinary line and one trade-in: the expected '1,2' also fixes that trade-ins come last.
 */
const group = { type: 'fullExchange', activity_id: 7, goods: [line('1')], cart_exchange_goods: [line('2')], activity_data: { is_meet: 1 } }

it.each([
  ['nothing', [], []],
  ['mere lines', [line('1'), line('2')], [['', 1, '1,2']]],
  ['groups', [group, { goods: [line('3')] }], [['', 2, '1,2,3']]],
  ['stores with groups', [{ id: 8, goods_list: [group] }, { id: '9', goods_list: [] }], [['8', 1, '1,2'], ['9', 0, '']]],
  ['merchants with mere lines', { 0: { id: 8, goods_list: { 1: line('1'), 3: line('2') } } }, [['8', 1, '1,2']]],
])('a list of %s becomes shops with groups', (_, list, shops) => {
  // Ids are compared as text, so a sent 8 is expected as '8'. Mere lines land in one shop with an
  // empty id.
  expect(cart.list(list).map(shop => [shop.id, shop.groups.length, linesOf(shop).map(({ id }) => id).join()])).toEqual(shops)
})

it('a wholesale goods has something to count, with and without options', () => {
  const sent = [{ id: 5, total: 3, has_option: 0 }, { has_option: '1', options: [{ cart_id: 6, option_title: '红' }, { cart_id: '7', option_title: '蓝' }] }]
  const units = linesOf(...wholesaleList.list(sent)).flatMap(({ units }) => units)
  // Without options the goods' own id 5 serves as the unit's.
  expect(units.map(({ id, option_title }) => [id, option_title])).toEqual([['5', '单规格'], ['6', '红'], ['7', '蓝']])
})
