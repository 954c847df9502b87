/*
 * Pins how many pieces one order may hold and what a buyer is told when the wanted number doesn't
 * fit. An answer and terms become a sale, buyBounds turns that into bounds, and these go to
 * nearestTotal in the first table and to whyNone in the second. No option is settled in either.
 */
import type { Terms } from './sale'
import type { detailInfo } from '@/api/records/goodsDetail'
import type { SentFields } from '@/common/read'
import { expect, it } from 'vitest'
import { buyBounds, nearestTotal, whyNone } from './buyBounds'
import { saleOf } from './saleForTests'

type Answer = SentFields<typeof detailInfo>

/**
 * Here buy_num comes off max_buy but not off single_max_buy: limited(5, 1, 4, 3) allows min(5 - 3,
 * 4) = 2. Without buy_limit the other three bounds would be ignored.
 */
function limited(max_buy: number | string, single_min_buy: number | string, single_max_buy: number | string, buy_num = 0, stock = 10): Answer {
  return { data: { buy_num, goods: { stock, ext_field: { buy_limit: '1', max_buy, single_min_buy, single_max_buy } } } }
}
function inSeckill(rules: object, buy_count = 0, activity_stock = 10): Answer {
  return { data: { goods: { stock: 10 } }, activity: { seckill: { id: 1, activity_stock, buy_count, rules } } }
}
const seckill: Terms = { activeName: 'seckill' }
function forCredits(goods_limit_num: number, buy_num: number): Answer {
  return { data: { buy_num }, credit_shop: { credit_shop_stock: 5, goods_limit_type: 1, goods_limit_num } }
}
/**
 * Needs no activeName, since a presale counts wherever it is present. Without buy_limit the shop's
 * own bounds would apply instead.
 */
const presell = (rest: object): Answer => ({ activity: { presell: { id: 1, presell_type: 1, goods_info: { presell_stock: 9 }, buy_limit: '1', ...rest } } })

// The total never falls below the least, even when nothing may be bought: credits with 2 - 2 = 0
// left still give 1, and the message tells the refusal. Stock is blamed only when it is lower than
// the limit.
it.each<[what: string, Answer, Terms, wanted: number, total: number, message: string]>([
  ['the stock', { data: { goods: { stock: '3' } } }, {}, 5, 3, '库存不足'],
  ['one at least', { data: { goods: { stock: 3 } } }, {}, 0, 1, '至少购买1件'],
  ['what the buyer may still have', limited(5, 1, 4, 3), {}, 6, 2, '单次最多限购2件'],
  ['the most of one order', limited(100, 2, 4), {}, 9, 4, '单次最多限购4件'],
  ['the least of one order', limited(100, 2, 4), {}, 1, 2, '不能再少啦'],
  ['the stock, where the limit is higher', limited(100, 1, 9, 0, 4), {}, 9, 4, '库存不足'],
  ['the bounds that the shop has set', limited('', 1, 4, 7), {}, 4, 4, ''],
  ['what is left of a seckill\'s limit', inSeckill({ limit_type: '1', limit_num: 3 }, 1), seckill, 3, 2, '限购2件'],
  ['a seckill\'s own stock', inSeckill({ limit_type: 1, limit_num: 9 }, 0, 3), seckill, 4, 3, '库存不足'],
  ['no limit of type 0', inSeckill({ limit_type: '0', limit_num: 1 }), seckill, 4, 4, ''],
  ['not the limit of a seckill that it isn\'t bought in', inSeckill({ limit_type: '1', limit_num: 1 }), {}, 4, 4, ''],
  ['a presale\'s own limit', presell({ limit_num: 5, member_goods_count: 2 }), {}, 4, 3, '限购3件'],
  ['one piece where a presale\'s limit is empty', presell({ limit_num: '' }), {}, 2, 1, '限购1件'],
  ['what credits may buy', forCredits(3, 1), { creditGoods: '1' }, 3, 2, '限购2件'],
  ['nothing more for credits', forCredits(2, 2), { creditGoods: '1' }, 2, 1, '已达到最多购买个数'],
])('a buyer gets %s', (_, answer, terms, wanted, total, message) => {
  expect(nearestTotal(wanted, buyBounds(saleOf(answer, terms), {}), '件')).toEqual({ total, message })
})

// The order of the checks shows here: a used-up limit comes before stock, and stock before the
// least. With 10 - 8 = 2 left and a least of 3, the buyer hears of the least.
it.each<[string, Answer, Terms]>([
  ['', limited(5, 1, 4, 3), {}],
  ['已达到最多限购个数', limited(5, 1, 5, 5), {}],
  ['起购3件', limited(10, 3, 9, 8, 100), {}],
  ['库存不足', limited(10, 3, 9, 0, 2), {}],
  ['商品已售罄', { data: { goods: { stock: 0 } } }, {}],
  ['购买超过限制', inSeckill({ limit_type: '1', limit_num: 2 }, 2), seckill],
])('who can\'t have any is told "%s"', (message, answer, terms) => {
  expect(whyNone(buyBounds(saleOf(answer, terms), {}), '件')).toBe(message)
})
