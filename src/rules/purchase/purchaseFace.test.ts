/*
 * Pins the texts about money on the purchase sheet: the price, the group's words, a presale's full
 * price and rest, and the crossed-out original. A row's goods, activity and terms become a sale,
 * and its option and size are passed as what the buyer has settled. Rows without an option on
 * goods that have some expect a range where prices differ.
 */
import type { PurchaseFace } from './purchaseFace'
import type { Terms } from './sale'
import type { activities } from '@/api/records/activity'
import type { detailGoods, goodsOption } from '@/api/records/goodsDetail'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { goodsOption as readOption } from '@/api/records/goodsDetail'
import { purchaseFace } from './purchaseFace'
import { saleOf } from './saleForTests'

const shop = { credit_text: '金币' }
/**
 * An original price of 0.00 counts as none, so rows that are to show one override it.
 */
const single = { price: '100.00', min_price: '100.00', original_price: '0.00', stock: 9 }
const withOptions = { ...single, max_price: '150.00', has_option: 1 }
const prices = { min_price: '60.00', max_price: '90.00' }
/**
 * The keys 1 and 2 are levels, not numbers of people: level 1 is a group of 3 at 90, level 2 one
 * of 5 at 60.00.
 */
const ladder = { id: 1, inner_type: 1, price_range: prices, rules: { success_num: { 1: 3, 2: 5 } }, every_ladder_min_price: { 1: 90, 2: '60.00' } }
/**
 * The buyer pays 20 now, but it counts as 30 towards the price, so at 100.00 the rest is 70.00.
 * The range serves as the deposit while an option is still open.
 */
const deposit = { id: 1, presell_type: 0, goods_info: { front_money: 20, front_money_deduct: '30' }, price_range: { min_price: 20, max_price: 25 } }

/**
 * The face is partial: a row names just the texts it is about, and an undefined in it demands that
 * the text is absent. The size is no part of the terms and is split off before the sale is built.
 */
type Case = [
  what: string,
  goods: Sent<typeof detailGoods>,
  activity: Sent<typeof activities>,
  terms: Terms & { size?: string },
  option: Sent<typeof goodsOption> | undefined,
  face: Partial<PurchaseFace>,
]

// Prices keep the form in which they were sent, so 120 shows as ￥120 and "100.00" as ￥100.00; only
// the rest is brought to two decimals. It also stops at zero: 100 less a deposit that counts for
// 120 gives ￥0.00. A trade-in shows its range until an option is chosen, then that option's price.
// Credits drop the money part when it is 0.00.
it.each<Case>([
  ['a goods', { ...single, original_price: 120 }, {}, {}, undefined, { price: '￥100.00', original: '￥120' }],
  ['options that differ', withOptions, {}, {}, undefined, { price: '￥100.00-150.00', original: undefined }],
  ['a chosen option', withOptions, {}, {}, { price: 150, original_price: '180.00' }, { price: '￥150', original: '￥180.00' }],
  ['a member\'s price', single, { member_price: { min_price: 95, max_price: '95' } }, {}, undefined, { price: '￥95' }],
  ['an option\'s price for members', withOptions, { member_price: 95 }, {}, { price: 150, activity: { member_price: { min_price: '140.00' } } }, { price: '￥140.00' }],

  ['a seckill', single, { seckill: { id: 1, activity_price: 70 } }, { activeName: 'seckill' }, undefined, { price: '￥70' }],
  ['the goods alone, during a seckill', single, { seckill: { id: 1, activity_price: 70 } }, {}, undefined, { price: '￥100.00' }],
  ['an option in a seckill', withOptions, { seckill: { id: 1, price_range: prices } }, { activeName: 'seckill' }, { price: 150, activity: { seckill: { activity_price: '90.00' } } }, { price: '￥90.00' }],
  ['a group', single, { groups: { id: 1, activity_price: 80, rules: { success_num: 3 } } }, { activeName: 'groups' }, undefined, { price: '￥80', group: '3人拼团价' }],
  ['groups of several sizes', single, { groups: ladder }, { activeName: 'groups' }, undefined, { price: '￥60.00-90.00', group: '多人拼团更优惠' }],
  ['the chosen size', single, { groups: ladder }, { activeName: 'groups', size: '1' }, undefined, { price: '￥90' }],
  ['an option in the chosen size', withOptions, { groups: ladder }, { activeName: 'groups', size: '2' }, { price: 150, activity: { groups: { price: 85, ladder_price: { 1: 84, 2: '66.00' } } } }, { price: '￥66.00' }],

  ['a deposit', single, { presell: deposit }, {}, undefined, { price: '￥20', presell: '￥100.00', rest: '￥70.00' }],
  ['the deposits of options', withOptions, { presell: deposit }, {}, undefined, { price: '￥20-25', presell: '￥100.00-150.00', rest: undefined }],
  ['a deposit that counts for more than the rest', withOptions, { presell: deposit }, {}, { price: '100', activity: { presell: { front_money: 25, front_money_deduct: 120 } } }, { price: '￥25', rest: '￥0.00' }],
  ['a presale that is paid at once', single, { presell: { id: 1, presell_type: 1, goods_info: { front_money: '88.00' } } }, {}, undefined, { price: '￥88.00', rest: undefined }],

  ['a gift of a member card', single, { member_card_free_goods: { free_goods_code: 'a1' } }, {}, undefined, { price: '￥0' }],
  ['a price on request', { ...single, buy_button_status: 1, ext_field: { buy_button_settings: { price_text: '面议' } } }, {}, {}, undefined, { price: '面议' }],
  ['trade-ins', { ...withOptions, full_exchange_goods: { min: 1, max: '5.00' } }, {}, { full_exchange_id: '1' }, undefined, { price: '￥1~￥5.00' }],
  ['a chosen trade-in', { ...withOptions, full_exchange_goods: { min: 1, max: '5.00' } }, {}, { full_exchange_id: '1' }, { price: '5.00' }, { price: '￥5.00' }],
  ['credits with money', single, {}, { creditGoods: '3' }, undefined, { price: '200金币+9.90元' }],
  ['an option for credits alone', withOptions, {}, { creditGoods: '3' }, { price: 150, activity: { credit_shop: { id: 7, credit_shop_credit: 300, credit_shop_price: '0.00' } } }, { price: '300金币' }],
])('shows %s', (_, goods, activity, { size, ...terms }, option, face) => {
  // The credit shop's record is in all rows but shows only with creditGoods, so the others also
  // prove that it stays out of the price.
  const sale = saleOf({ data: { goods }, activity, credit_shop: { min_price_credit: 200, min_price: '9.90' } }, terms)
  // Rows hold options as the server sends them, while purchaseFace takes them read, hence
  // readOption.
  expect(purchaseFace(sale, { option: option && readOption(option), ladder: size }, shop)).toMatchObject(face)
})
