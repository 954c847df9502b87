/*
 * Checks which text and route orderButton picks for a paid order. A team that is still incomplete
 * comes first, then the type of goods; the merchant flag only matters for the plain order button.
 */
import { expect, it } from 'vitest'
import { groupsSuccess } from '@/api/records/paidOrder'
import { orderButton } from './orderButton'

const detail = { path: '/pagesOrder/detail', query: { order_id: '12' } }
const list = { path: '/pagesOrder/list' }
/**
 * The numeric team_id 7 is expected as "7" in the query, and a success of "0" has to count like 0.
 */
const team = (success?: number | string, plugin = 'groupsRebate') => groupsSuccess({ success, plugin, team_id: 7 })

it.each([
  ['an order', { ids: ['12'], type: '0' }, false, '查看订单', detail],
  ['orders from several merchants', { ids: ['12', '13'], type: '0', team: groupsSuccess([]) }, true, '查看订单', list],
  ['codes of cards', { ids: ['12'], type: '2' }, true, '查看卡密', detail],
  ['a team that needs friends', { ids: ['12'], type: '2', team: team('0') }, true, '邀请好友', { path: '/pagesGoods/groupsRebate/detail', query: { team_id: '7' } }],
  ['a team of a kind without a page', { ids: ['12'], type: '0', team: team(0, 'other') }, false, '邀请好友', detail],
  ['a team that is complete', { ids: ['12'], type: '0', team: team(1) }, false, '查看订单', detail],
])('after %s the next step is clear', (_, order, is_merchant, text, target) => {
  expect(orderButton(order, is_merchant)).toEqual({ text, target })
})
