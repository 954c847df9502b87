/*
 * Tests what a card says of its goods, in two tables: the first keeps the goods and changes the
 * layout, the second keeps "block two" and changes the goods. Rows pass through the readers and
 * item makers before they reach `cardFace`, so they are written as a server sends them. The shop's
 * settings have every part used here switched on; what is absent was left out by the layout or by
 * the goods.
 */
import type { CardParams, GoodsEntry } from './cardFace'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { creditGoods } from '@/api/records/creditGoods'
import { goods as readGoods } from '@/api/records/goods'
import { cardFace } from './cardFace'
import { decorateGoodsItem } from './decorateGoodsItem'
import { listStyleOf } from './listStyles'
import { creditGoodsItem } from './otherGoods'

type Row = Sent<typeof readGoods>

const shop = { credit_text: '积分', balance_text: '余额', groups_fission: { mian: '免', miandan: '免单', pintuanmiandan: '拼团免单' }, hasCommission: true, showCommissionIntegral: false }
const all: CardParams = { titleLabel: 1, subTit: '1', marketShow: '1', showprice: 1, showproductprice: 1, showsales: '1' }
const tea: Row = { title: '龙井', sub_title: '头采', price: '168.00', original_price: '198.00', sales: 1000, stock: 9, type: 0, perm_price: true, dispatch_express: 1, dispatch_type: 0 }
/**
 * Two different pictures show which one a layout takes: only "block one" expects the wide one.
 */
const item = (row: Row = {}): GoodsEntry => ({ ...decorateGoodsItem(readGoods({ ...tea, ...row })), thumb: 'tea.png', single_row_thumb: 'wide.png' })

it.each([
  ['block one', false, 'wide.png', 'subTitle 包邮 original wholesale sales buy'],
  ['block two', false, 'tea.png', '包邮 original wholesale sales buy'],
  ['block two', true, 'tea.png', '包邮 original sales buy'],
  ['block three', false, 'tea.png', 'buy'],
  ['list', false, 'tea.png', 'subTitle 包邮 original wholesale sales buy'],
  ['list', true, 'tea.png', '包邮 original wholesale sales buy'],
  ['waterfall', false, 'tea.png', '包邮 original wholesale sales buy'],
])('"%s" (in one row: %s) has room for %s and %s', (liststyle, scrolls, thumb, parts) => {
  const layout = listStyleOf(liststyle, scrolls)
  const { marks, ...face } = cardFace(item(), all, layout, shop)
  // The wholesale part is read from a second card of type 8, as the ordinary goods of the first
  // wouldn't show whether the layout has room for it.
  const { wholesale } = cardFace(item({ type: 8 }), all, layout, shop)
  const shown = [face.subTitle && 'subTitle', ...marks.map(({ text }) => text), face.original && 'original', wholesale && 'wholesale', face.sales && 'sales', face.buy && 'buy']
  expect([face.thumb, shown.filter(Boolean).join(' ')]).toEqual([thumb, parts])
})

/**
 * Goods for credits have a reader and an item maker of their own, but end in the same `cardFace`.
 */
const forCredits = (row: Sent<typeof creditGoods>) => creditGoodsItem(creditGoods(row))

// Large amounts are shortened, 12345 to "1.23万", and 1000 sales read "999+". A list price equal to
// the price of 168 isn't shown. For a price on request, a seckill brings the sales back and
// removes the words, yet the buy button stays away.
it.each<[string, GoodsEntry, Partial<ReturnType<typeof cardFace>>]>([
  ['long prices and many sales', item({ price: 12345, original_price: '1.98万' }), { price: '1.23万', original: '￥1.98万', sales: '销量999+' }],
  ['a goods without another price', item({ original_price: '0.00' }), { price: '168', original: undefined }],
  ['a list price that is no discount', item({ original_price: '168.00' }), { original: undefined }],
  ['sold out', item({ stock: 0 }), { soldOut: true }],
  ['a hidden price', item({ perm_price: false, price_diy: '会员可见', activities: { commission: 5 } }), { words: '会员可见', original: undefined, commission: undefined }],
  ['a price on request', item({ buy_button_status: true, buy_button_settings: { price_text: '询价' } }), { words: '询价', original: undefined, sales: undefined, buy: false }],
  ['the same in a seckill', item({ buy_button_status: true, activities: { seckill: { id: '1' } } }), { words: undefined, sales: '销量999+', buy: false }],
  ['a full reduction', item({ activities: { fullReduce: { id: '1' } } }), { marks: [{ text: '满减' }, { text: '包邮' }], buy: true }],
  ['a commission in place of marks', item({ activities: { commission: '10000' } }), { commission: '预计返利￥1万', marks: [] }],
  ['a small commission', item({ activities: { commission: '4.20' } }), { commission: '预计返利￥4.20' }],
  ['an item for credits', forCredits({ min_price_credit: 200, min_price: '0.00' }), { words: '200积分' }],
  ['an item for credits and money', forCredits({ min_price_credit: 200, min_price: '5.00', shop_goods: { price: 39 } }), { words: '200积分+￥5', original: '￥39' }],
  ['a coupon for credits', forCredits({ type: 1, shop_coupon: { credit: 50, balance: '3.00' } }), { original: '50积分￥3' }],
])('%s', (_, entry, face) => {
  // Only the fields that a row names are compared. Lists must match in full, so `marks: []`
  // demands that there are none.
  expect(cardFace(entry, all, listStyleOf('block two'), shop)).toMatchObject(face)
})
