import type { CardParams, GoodsEntry } from './cardFace'
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, it } from 'vitest'
import { useSettingStore } from '@/store/setting'
import { cardFace } from './cardFace'
import { listStyleOf } from './listStyles'

beforeEach(() => {
  setActivePinia(createPinia())
  useSettingStore().pluginsPerms = { commission: 1 }
})

const all: CardParams = { titleLabel: 1, subTit: '1', marketShow: '1', showprice: 1, showproductprice: 1, showsales: '1' }
const tea: GoodsEntry = { title: '龙井', thumb: 'tea.png', single_row_thumb: 'wide.png', sub_title: '头采', price: '168.00', productprice: '198.00', sales: 1000, stock: 9, type: 0, perm_price: true, isFree: true, activities: {} }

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
  const { marks, ...face } = cardFace(tea, all, layout)
  const { wholesale } = cardFace({ ...tea, type: 8 }, all, layout)
  const shown = [face.subTitle && 'subTitle', ...marks.map(({ text }) => text), face.original && 'original', wholesale && 'wholesale', face.sales && 'sales', face.buy && 'buy']
  expect([face.thumb, shown.filter(Boolean).join(' ')]).toEqual([thumb, parts])
})

it.each<[string, GoodsEntry, Partial<ReturnType<typeof cardFace>>]>([
  ['a long price and many sales', { price: 12345 }, { price: '1.23万', original: '￥198', sales: '销量999+' }],
  ['a goods without another price', { productprice: '0.00' }, { price: '168', original: undefined }],
  ['sold out', { stock: 0 }, { soldOut: true }],
  ['a hidden price', { perm_price: false, price_diy: '会员可见', commission: 5 }, { words: '会员可见', original: undefined, commission: undefined }],
  ['a price on request', { buy_button_status: true, buy_button_settings: { price_text: '询价' } }, { words: '询价', original: undefined, sales: undefined, buy: false }],
  ['the same in a seckill', { buy_button_status: true, activities: { seckill: { id: '1' } } }, { words: undefined, sales: '销量999+', buy: false }],
  ['a full reduction', { isFullReduce: true, activities: { fullReduce: { id: '1' } } }, { marks: [{ text: '满减' }, { text: '包邮' }], buy: true }],
  ['a commission in place of marks', { commission: '10000' }, { commission: '预计返利￥1万', marks: [] }],
  ['an item for credits', { credit_good: true, credit_shop_credit: 200, credit_shop_price: '0.00' }, { words: '200积分' }],
  ['an item for credits and money', { credit_good: true, credit_shop_credit: 200, credit_shop_price: '5.00' }, { words: '200积分+￥5' }],
  ['a coupon for credits', { credit_good: true, act_type: '1', shop_coupon_credit: 50, shop_coupon_balance: '3.00' }, { original: '50积分￥3' }],
])('%s', (_, fields, face) => {
  expect(cardFace({ ...tea, ...fields }, all, listStyleOf('block two'))).toMatchObject(face)
})
