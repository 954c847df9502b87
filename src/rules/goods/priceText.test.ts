/*
 * Checks which words stand in place of a price, or null when the price itself shows. Records are
 * written as sent, with strings and numbers mixed, and pass through the goods reader before
 * priceText sees them.
 */
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { goods as readGoods } from '@/api/records/goods'
import { priceText } from './priceText'

const bargain = { buy_button_status: '1', buy_button_settings: { price_text: '面议' } }

// A missing goods skips the reader and lands on priceText's own default of an empty object.
it.each<[string, Sent<typeof readGoods> | undefined, string | null]>([
  ['an amount without a goods', undefined, null],
  ['a goods that says nothing of its price', {}, null],
  ['a price on request', bargain, '面议'],
  ['its newer text', { ...bargain, ext_field: { buy_button_settings: { price_text: '请咨询' } } }, '请咨询'],
  ['a hidden price', { perm_price: '0', price_diy: '会员可见' }, '会员可见'],
  ['a hidden price without words', { perm_price: false }, ''],
  ['an activity, whatever else holds', { ...bargain, perm_price: 0, activities: { seckill: { id: '1' } } }, null],
  ['no activity, written as an empty list', { ...bargain, activities: [] }, '面议'],
])('%s', (_, goods, text) => expect(priceText(goods && readGoods(goods))).toBe(text))
