/*
 * Feeds goods as the server sends them through the record reader and then the card rules, so both
 * are checked together. One ordinary goods serves as the base, and each case lays its own fields
 * over it before a build from `goodsBuilds` turns it into a card. The tables further down use the
 * same readers for the wording of full reductions and for whether a list may sell a goods.
 */
import type { GoodsBuildName } from './goodsBuilds'
import type { GoodsFace } from './goodsFace'
import type { activities as readActivities } from '@/api/records/activity'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { goodsActivity } from '@/api/records/activity'
import { goods as readGoods } from '@/api/records/goods'
import { isBoughtOnItsPage, whyNotForSale } from './cartTap'
import { goodsBuilds } from './goodsBuilds'
import { goodsFace } from './goodsFace'
import { fullReduceText } from './marketTags'

type Row = Sent<typeof readGoods>

/**
 * Numbers and flags come partly as strings and partly as numbers, which the reader has to even
 * out. The values are picked to tell rules apart: 12345 reads 1.23万 when cut and 1.2345万 in full,
 * 1200 sales exceed the cap of 999, and with both `is_new` and `is_hot` set, the badge shows that
 * new goes before popular.
 */
const tea: Row = {
  id: '1',
  title: '明前西湖龙井',
  sub_title: '头采嫩芽',
  thumb: 'tea.png',
  price: '168.00',
  min_price: '168.00',
  original_price: '12345.00',
  stock: '20',
  sales: '1200',
  type: '0',
  has_option: '0',
  perm_price: 1,
  perm_buy: true,
  buy_button_status: '0',
  ext_field: { show_sales: '1' },
  is_recommand: 0,
  is_new: '1',
  is_hot: 1,
  dispatch_express: 1,
  dispatch_type: '0',
  plugin_account: {},
  goods_coupon: [{ coupon_sale_type: '2', enough: '100.00', discount_price: '8.50' }],
  activities: [],
}

/**
 * The two prices differ so that a case shows which was taken: 99.00 for goods without options,
 * 88.00 once `has_option` is set.
 */
const seckill = { id: '1', activity_price: '99.00', price_range: { min_price: '88.00' } }
/**
 * With `inner_type` "0" the card shows 99.00; the case that sets "1" expects the lowest of the
 * range, 88.00.
 */
const groups = { ...seckill, inner_type: '0' }
/**
 * Without options 10.00 is paid first and counts as 20; with options the range gives 5.00 and 9.
 * The case with `presell_type` 1 has no deposit, and 10.00 is then the price itself.
 */
const presell = { id: '1', presell_type: '0', goods_info: { front_money: '10.00', front_money_deduct: '20.00' }, price_range: { min_price: '5.00', min_price_deduct: 9 } }
/**
 * These words replace the price only outside of activities: in a seckill the card shows 99.00
 * again.
 */
const shopButton = { buy_button_status: 1, ext_field: { buy_button_settings: { price_text: '到店询价' } } }
/**
 * Unlike the words above, these stay during a seckill, because `goodsFace` leaves the activities
 * out when the buyer may not see the price. Sales are switched on here to show that the words
 * suppress them too.
 */
const hidden = { perm_price: '0', ext_field: { price_diy: '会员可见', show_sales: 1 } }
const during = (activities: Sent<typeof readActivities>, rest: Row = {}) => ({ activities, ...rest })

/**
 * `showCommissionIntegral` must be on for credits to appear beside a commission, as in "￥5+积分10".
 */
const shop = { credit_text: '积分', balance_text: '余额', groups_fission: { mian: '免', miandan: '免单', pintuanmiandan: '拼团免单' }, hasCommission: true, showCommissionIntegral: true }

// Each row names just the parts it is about, and an expected undefined means that the card must
// not show that part. Some goods appear under two builds to show where these part ways: with a
// member price of 0 in a seckill, "cart" keeps the 0, while the shelf "goodsList" takes the
// activity's 99. The 0 also proves that a member price counts as soon as it is defined. "member"
// doesn't price `groupsFission`, so that row falls back to 168.00 and the badge for new goods.
it.each<[kind: string, build: GoodsBuildName, row: Row, face: Partial<GoodsFace>]>([
  ['plain goods', 'cart', {}, { soldOut: false, price: '168.00', original: '￥1.23万', sales: '销量999+', button: 'add', market: [{ text: '满100享8.5折', coupon: true }, { text: '包邮' }] }],
  ['plain goods', 'wholesale', {}, { original: '￥1.2345万' }],
  ['plain goods', 'merchant', {}, { badge: { act: '新品', css: 'new' }, sales: '销量:1200', market: [] }],
  ['plain goods', 'team', {}, { original: undefined, sales: undefined }],
  ['a list price that is no discount', 'cart', { original_price: 168 }, { original: undefined }],
  ['sold out', 'goodsList', { stock: 0 }, { soldOut: true, button: undefined }],
  ['dear goods', 'goodsList', { price: 15800 }, { price: '1.58万' }],
  ['wholesale goods', 'cart', { type: undefined, goodstype: 8 }, { wholesale: true, original: undefined }],

  ['a seckill', 'cart', during({ seckill }), { price: '99.00', sales: undefined, button: 'open' }],
  ['a seckill whose price stands in a list', 'cart', during({ seckill: { id: '1', goods_info: [{ activity_price: 77 }] } }), { price: '77' }],
  ['a seckill with options', 'merchant', during({ seckill }, { has_option: '1' }), { price: '88.00', button: 'buyNow' }],
  ['a seckill at a member price', 'cart', during({ seckill, member_price: 0 }), { price: '0' }],
  ['a seckill at a member price', 'goodsList', during({ seckill, member_price: 0 }), { price: '99', button: undefined }],
  ['a seckill with a full reduction', 'goodsList', during({ seckill, fullReduce: { id: '2' } }), { price: '168', button: 'add' }],
  ['a seckill', 'giftCard', during({ seckill }), { badge: undefined, price: '168.00', button: 'add' }],
  ['a group', 'order', during({ groups }), { price: '99.00' }],
  ['a group', 'team', during({ groups }), { original: undefined, sales: '销量:1200' }],
  ['a group with a price for each size', 'order', during({ groups: { ...groups, inner_type: '1' } }), { price: '88.00' }],
  ['a group that can end free', 'cart', during({ groupsFission: groups }), { price: '99.00' }],
  ['a group that can end free', 'member', during({ groupsFission: groups }), { price: '168.00', badge: { act: '新品', css: 'new' } }],
  ['a presale', 'cart', during({ presell, commission: 5 }), { price: '168.00', deposit: '￥10.00抵￥20', original: undefined, commission: '', button: undefined }],
  ['a presale with options', 'cart', during({ presell }, { has_option: 1 }), { deposit: '￥5.00抵￥9' }],
  ['a presale paid at once', 'cart', during({ presell: { ...presell, presell_type: 1 } }), { price: '10.00', deposit: undefined }],

  ['a commission', 'cart', during({ commission: '5', integral_commission: '10' }), { commission: '预计返利￥5+积分10', market: [] }],
  ['a commission in credits', 'cart', during({ commission: '0.00', integral_commission: 10 }), { commission: '预计返利积分10' }],
  ['a commission', 'order', during({ commission: '5' }), { commission: '预计佣金￥5' }],
  ['a commission', 'merchant', during({ commission: '5' }), { banner: '预计佣金￥5' }],
  ['no commission', 'merchant', during({ commission: '0.00' }), { banner: '' }],

  ['a price on request', 'cart', shopButton, { words: '到店询价', price: undefined, button: undefined }],
  ['a price on request, in a seckill', 'cart', during({ seckill }, shopButton), { words: undefined, price: '99.00' }],
  ['a hidden price', 'cart', hidden, { words: '会员可见', price: undefined, original: undefined, sales: undefined, button: undefined }],
  ['a hidden price, in a seckill', 'goodsList', during({ seckill, commission: 5 }, hidden), { words: '会员可见', price: undefined, commission: undefined }],
  ['free with a member card', 'memberCard', during({ member_card_free_goods: { status: '1' } }), { received: true, price: 0, original: undefined, button: undefined }],
])('shows %s on the card "%s"', (_, build, row, face) => {
  // The spread is shallow: a row with its own `ext_field` replaces the whole of it, so
  // `show_sales` has to be repeated where a case needs it.
  const shown = goodsFace(readGoods({ ...tea, ...row }), goodsBuilds[build], shop)
  const asked = Object.keys(face).map(part => [part, Reflect.get(shown, part)])
  expect(Object.fromEntries(asked)).toEqual(face)
})

// The two rows differ in both fields: type 4 counts pieces and gives a discount, type 1 does
// neither, and `preferential_type` decides between "满" and "每满".
it.each([
  [{ type: '1', preferential_type: 1 }, '满100减20'],
  [{ type: 4, preferential_type: '2' }, '每满100件打20折'],
])('%o reads %s', (rules, text) => {
  // The rules pass through the reader first, since `fullReduceText` compares strings and would not
  // recognise a type sent as the number 4.
  expect(fullReduceText(goodsActivity({ rules: { ...rules, preferential_rules: [{ condition: '100.00', value: 20 }] } }).rules)).toBe(text)
})

// A missing permission is reported before a missing feature. Type 3 needs `appointment` in
// `plugin_account`, and even with it the goods is still bought on its own page; type 13 can go
// straight from the list once `crossBorder` is there.
it.each<[Row, reason: string, onItsPage: boolean]>([
  [{}, '', false],
  [{ perm_price: false }, '暂无购买权限', false],
  [{ type: '3' }, '商品暂时无法购买', true],
  [{ type: 3, plugin_account: { appointment: '1' } }, '', true],
  [{ type: 13, plugin_account: { crossBorder: true } }, '', false],
])('lets a list sell %o or says why not', (row, reason, onItsPage) => {
  const goods = readGoods({ ...tea, ...row })
  expect([whyNotForSale(goods), isBoughtOnItsPage(goods)]).toEqual([reason, onItsPage])
})
