/*
 * Checks which list a search opens and how much of the present query goes along with the words.
 */
import { expect, it } from 'vitest'
import { foundList } from './foundList'

const card = { card_id: '1', option_id: '2' }
const coupon = { from: 'coupon', coupon_id: '7' }
const wholesale = { wholesale_mix: '1', sub_shop_id: '0' }

// Only a search for goods keeps a scope, and keys it doesn't know, such as other, are dropped. A
// word of the history also loses the wholesale keys, but keeps a coupon or a quick_id.
it.each([
  ['商品', { ...card, other: '1' }, false, '/pagesGoods/goodList/index', card],
  ['商品', coupon, true, '/pagesGoods/goodList/index', coupon],
  ['商品', { ...wholesale, quick_id: '9' }, false, '/pagesGoods/goodList/index', { ...wholesale, quick_id: '9' }],
  ['商品', { ...wholesale, quick_id: '9' }, true, '/pagesGoods/goodList/index', { quick_id: '9' }],
  ['店铺', coupon, false, '/pagesMerchant/list/index', {}],
  ['门店', card, true, '/pagesMerchant/localLive/list', {}],
] as const)('a search for %s from %o, by a word of the history: %s', (type, query, isFromHistory, path, scope) => {
  expect(foundList(type, '茶', query, isFromHistory)).toEqual({ path, query: { ...scope, keywords: '茶' } })
})
