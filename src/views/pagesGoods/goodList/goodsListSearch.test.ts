/*
 * Checks which parts of a page's query become fixed conditions of the goods search, and under
 * which names.
 */
import { expect, it } from 'vitest'
import { fixedSearch } from './goodsListSearch'

// A coupon without from still sends its key, but empty, whereas a draw of another type sends no
// key at all. The title is always there, empty without words. A sub_shop_id of "0" goes along
// because only wholesale_mix is tested.
it.each([
  ['words that were encoded twice', { keywords: '龙井%20礼盒' }, { title: '龙井 礼盒' }],
  ['the goods of a coupon', { from: 'coupon', coupon_id: '7' }, { title: '', coupon_id: '7' }],
  ['a coupon that nobody named as the scope', { coupon_id: '7' }, { title: '', coupon_id: '' }],
  ['the goods of a gift card', { from: 'giftCard', giftCard_id: '3' }, { title: '', gift_card_id: '3' }],
  ['what a member card gives away', { card_id: '1', option_id: '2' }, { title: '', member_card_id: '1', member_card_option_id: '2', member_card_free_goods: 1 }],
  ['the goods of a draw', { activityType: 'consumeDraw', consume_draw_id: '5' }, { title: '', consume_draw_id: '5' }],
  ['another draw, which changes nothing', { activityType: 'creditDraw', consume_draw_id: '5' }, { title: '' }],
  ['a mixed wholesale', { wholesale_mix: '1', sub_shop_id: '0' }, { title: '', wholesale_mix: '1', sub_shop_id: '0' }],
])('asks for %s', (_, query, asked) => {
  expect(fixedSearch(query)).toEqual(asked)
})
