/*
 * Pins what a sale passes on to the order page: the group's parameters, the query and the page
 * where the order begins. Most cases share one answer in which several activities are present, so
 * the terms decide the outcome.
 */
import type { Terms } from './sale'
import { expect, it } from 'vitest'
import { groupParams, orderPath, orderQuery } from './handoff'
import { saleOf } from './saleForTests'

const running = { id: 1 }
const activity = { groups: running, groupsFission: running, seckill: running, periodicBuy: running }

// A joined group's own ladder wins over the chosen size, and its presence sets is_ladder.
// groupsFission gets no is_ladder at all.
it.each<[what: string, Terms, size: string | undefined, params: object | undefined]>([
  ['nothing for a goods bought alone', {}, undefined, undefined],
  ['a new group', { activeName: 'groups' }, undefined, { is_join: '0', is_ladder: '0' }],
  ['a new group of the chosen size', { activeName: 'groups' }, '2', { is_join: '0', is_ladder: '1', ladder: '2' }],
  ['the size of the group that is joined', { activeName: 'groups', team: { team_id: '8', ladder: '3' } }, undefined, { is_join: '1', is_ladder: '1', ladder: '3', team_id: '8' }],
  ['a group that can end free', { activeName: 'groupsFission', team: { team_id: '8', activity_id: '1' } }, undefined, { is_join: '1', team_id: '8', activity_id: '1' }],
])('the order tells %s', (_, terms, size, params) => {
  // toEqual passes over undefined keys, so a new group without a size may carry ladder: undefined.
  expect(groupParams(saleOf({ activity }, terms), size)).toEqual(params)
})

it('says when an activity goods is bought at its normal price, and where the order begins', () => {
  const goods = (type: number) => ({ data: { goods: { id: 5, type } }, activity })
  // No activeName although activities are present: that is what adds is_origin. The next case
  // names the seckill and must lack it.
  expect(orderQuery(saleOf(goods(0)), '0', 2)).toEqual({ goods_id: '5', option_id: '0', total: '2', type: '0', is_origin: '1' })
  expect(orderQuery(saleOf(goods(0), { activeName: 'seckill' }), '7', 1)).toEqual({ goods_id: '5', option_id: '7', total: '1', type: '0' })
  // The credit shop's id replaces the goods' own 5.
  expect(orderQuery(saleOf({ data: { goods: { id: 5 } } }, { creditGoods: '3' }), '7', 1)).toMatchObject({ goods_id: '3', plugin: 'creditShop' })
  expect([
    orderPath(saleOf(goods(0))),
    orderPath(saleOf(goods(0), { activeName: 'periodicBuy' })),
    orderPath(saleOf(goods(9))),
  ]).toEqual([undefined, '/pagesGoods/periodicBuy/index', '/pagesGoods/medicine/index'])
})
