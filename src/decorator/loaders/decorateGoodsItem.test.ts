/*
 * Checks which price `activityGoodsItem` gives as the one without the activity.
 */
import type { GoodsActivityKind } from './decorateGoodsItem'
import type { Activities, GoodsRow } from '@/api/records/goods'
import { createPinia, setActivePinia } from 'pinia'
import { expect, it } from 'vitest'
import { activityGoodsItem } from './decorateGoodsItem'

/**
 * The prices all differ, so the expected value tells which field it was taken from.
 */
const row = { id: '9', type: '0', price: '8.00', min_price: '12.00', original_price: '15.00' } as GoodsRow
const announced = { id: '2', price_range: { min_normal_price: '11.00', min_original_price: '14.00' } }

// Without options the goods' own 12.00 wins over the group's 10.00. Seckill cases expect original
// prices, 15.00 or 14.00, where the others expect normal ones. `has_option` comes as text and as a
// number.
it.each<[string, GoodsActivityKind, GoodsRow['has_option'], Activities | [], string]>([
  ['the goods\' own in a group', 'groups', '0', { groups: { id: '1', price_range: { min_normal_price: '10.00' } } }, '12.00'],
  ['that of the cheapest option', 'groups', '1', { groups: { id: '1', price_range: { min_normal_price: '10.00' } } }, '10.00'],
  ['that of an announced activity while this one has none', 'groupsFission', 1, { groupsFission: { id: '1' }, preheat_activity: announced }, '11.00'],
  ['the list price in a seckill', 'seckill', 0, [], '15.00'],
  ['that of the cheapest option in a seckill', 'seckill', 1, { preheat_activity: announced }, '14.00'],
])('the price without the activity is %s', (_, kind, has_option, activities, price) => {
  // Stores used outside an app need an active Pinia; a new one keeps the cases apart.
  setActivePinia(createPinia())
  expect(activityGoodsItem({ ...row, has_option, activities }, kind).productprice).toBe(price)
})
