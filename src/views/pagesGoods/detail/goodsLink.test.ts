/*
 * Runs `goodsLink` over the kinds of query a goods page can be opened with and compares the ids it
 * reads.
 */
import { expect, it } from 'vitest'
import { goodsLink } from './goodsLink'

/**
 * Encoded once here; the live room's row encodes it again as part of its scene. The numbers in it
 * are expected back as strings.
 */
const custom = encodeURIComponent(JSON.stringify({ liverId: 5, inviter_id: 9 }))

it.each([
  ['a plain link', { goods_id: '12' }, { id: '12', inviter_id: '', room_id: undefined, free_goods: {} }],
  ['a printed code', { scene: encodeURIComponent(encodeURIComponent('goods_id=12&iid=7')) }, { id: '12' }],
  ['a code whose link names another goods', { scene: 'goods_id=12', goods_id: '13' }, { id: '13' }],
  ['a live room\'s code', { scene: encodeURIComponent(`goods_id=12&custom_params=${custom}`) }, { id: '12', room_id: '5', inviter_id: '9' }],
  ['an inviter in the link', { goods_id: '12', custom_params: custom }, { inviter_id: '9' }],
  ['a page that another app came from', { wxref: encodeURIComponent('/goods?goods_id=42&x=1') }, { id: '42' }],
  ['a page without a goods', { wxref: '/goods?goods_id=' }, { id: '' }],
  ['a gift of a member card', { goods_id: '12', free_goods_code: 'F1', card_id: '3', option_id: '4' }, { free_goods: { free_goods_code: 'F1', member_card_id: '3', member_card_option_id: '4' } }],
])('%s', (_, query, expected) => {
  // `toMatchObject` looks only at the keys a row names, so the printed code's row tests `id`
  // alone.
  expect(goodsLink(query)).toMatchObject(expected)
})
