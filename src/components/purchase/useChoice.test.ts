/*
 * Checks which items a buyer starts with when there is an earlier choice, with and without an
 * activity that lacks the chosen option.
 */
import type { Terms } from '@/rules/purchase/sale'
import { expect, it } from 'vitest'
import { saleOf } from '@/rules/purchase/saleForTests'
import { useChoice } from './useChoice'

const part = { activity_stock: 2 }
const spec = [{ items: [{ id: 12 }, { id: 13 }] }, { items: [{ id: 5 }, { id: 6 }] }]
/**
 * Keys hold the ids in ascending order, while a choice follows the levels: '12' and '5' find
 * '5,12'. Only '6,13' takes part in the activity.
 */
const options = { '5,12': { id: 1, stock: 9 }, '6,12': { id: 2, stock: 9 }, '5,13': { id: 3, stock: 9 }, '6,13': { id: 4, stock: 9, activity: { seckill: part } } }
const chosen = { choose: ['12', '5'], option_id: '1', optionName: '', total: 1 }

it.each<[string, Terms, string[]]>([
  ['what was chosen before', {}, ['12', '5']],
  // Else every item would be disabled, those that are chosen too.
  ['nothing where the activity lacks that', { activeName: 'seckill' }, ['', '']],
])('starts with %s', (_, terms, choose) => {
  const sale = saleOf({ activity: { seckill: { id: 1, goods_info: { 4: { activity_price: 5 } } } } }, terms, { spec, options })
  expect(useChoice({ ...sale, mode: 'buy', chosen })).toMatchObject({ choice: { choose }, disabled: [] })
})
