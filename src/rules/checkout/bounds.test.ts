/*
 * Checks which number a buyer ends up with, and which message goes with it, when a number is
 * tapped or typed in. Small helpers build raw answers for plain goods, presales, seckills and
 * groups; `confirmedOrder` reads them, `boundsOf` takes the limits from the activity or from the
 * goods, and `nearest` corrects the wanted number.
 */
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { confirmedOrder } from '@/api/records/checkout'
import { boundsOf } from './bounds'

type Answer = Sent<typeof confirmedOrder>

/**
 * The stock of 100 is high enough that another limit decides, unless a row passes a lower stock.
 */
const goods = (ext_field = {}, stock: number | string = 100): Answer => ({ goods_info: [{ goods_id: 1, option_id: 7, stock, ext_field }] })
/**
 * The lower upper limit counts: 6 from `max_buy`, not 10 from `single_max_buy`.
 */
const limited = { buy_limit: '1', single_min_buy: 2, single_max_buy: '10', max_buy: 6 }
/**
 * The goods' own stock is 0 here, so a total of 3 can only come from `presell_stock`.
 */
const presale = (rest = {}): Answer => ({ ...goods({}, 0), activity_type: '1', activity_return_data: { presell: { goods_info: { presell_stock: 3 }, buy_limit: 0, ...rest } } })
function seckill(rules: object, activity_stock = 50): Answer {
  // Option 8 has a stock of 1, so a lookup under the wrong option would show. The goods keep their
  // `limited` rules, which the seckill must override: a least of 1 instead of 2, and 8 pieces
  // where the goods allow 6.
  return { ...goods(limited), activity_type: 2, extra_discount_rules_package: [{ seckill: { buy_count: '3', rules, goods_info: { 7: { activity_stock }, 8: { activity_stock: 1 } } } }] }
}
const group = (kind: string, activity_type: number, rest: object): Answer => ({ ...goods(), activity_type, activity_return_data: { [kind]: rest } })

const tap = false
const typed = true

// A row without `limit` expects undefined. In the seckill rows 3 pieces are already bought: a
// `limit_num` of 5 leaves 2, and one of 3 leaves 0, yet the total stays at 1 and the message
// explains it. With `limit_type` "0" the `limit_num` is ignored.
it.each<[what: string, Answer, wanted: number, isTyped: boolean, total: number, message: string, limit?: number]>([
  ['the stock', goods({}, '3'), 4, tap, 3, '不能增加了'],
  ['the stock, when typed', goods({}, 3), 9, typed, 3, '最多限购3件'],
  ['the lower limit of two', goods(limited), 9, typed, 6, '最多限购6件', 6],
  ['the least of one order', goods(limited), 1, typed, 2, '最少购买2件', 6],
  ['the least of one order, when tapped', goods(limited), 1, tap, 2, '不能减少了', 6],
  ['limits that are left out', goods({ buy_limit: 1, single_max_buy: 4, max_buy: '' }), 4, typed, 4, '', 4],
  ['no more than there is, though the least is higher', goods({ buy_limit: 1, single_min_buy: 5 }, 2), 1, typed, 2, '最少购买2件'],
  ['limits that are switched off', goods({ ...limited, buy_limit: '0' }), 50, tap, 50, ''],
  ['what a seckill leaves to this buyer', seckill({ limit_type: 1, limit_num: 5 }), 4, typed, 2, '限购2件', 2],
  ['the seckill stock of the option', seckill({ limit_type: '0', limit_num: 5 }, 8), 9, tap, 8, '库存不足'],
  ['one at least in a seckill', seckill({ limit_type: '0' }), 0, typed, 1, '至少购买1件'],
  ['one where nothing is left', seckill({ limit_type: 1, limit_num: 3 }), 2, tap, 1, '购买超过限制', 0],
  ['what a presale will have', presale(), 4, tap, 3, '库存不足'],
  ['the limits of a presale', presale({ buy_limit: 1, single_min_buy: 1, limit_num: '2' }), 3, tap, 2, '限购2件', 2],
  ['the limit of a group', group('groups', 3, { activity_stock: 9, limit_type: '1', limit_num: 4, buy_count: 0 }), 5, tap, 4, '限购4件', 4],
  ['the stock of a rebate group', group('groups_rebate', 4, { activity_stock: '5', limit_type: 0 }), 6, tap, 5, '库存不足'],
  ['the credit shop\'s limit', group('credit_shop', 5, { credit_shop_stock: 9, goods_limit_type: '1', goods_limit_num: 3, buy_count: 1 }), 3, tap, 2, '限购2件', 2],
  ['the goods\' own limits where the activity has none', { ...goods(limited), activity_type: 3 }, 7, tap, 6, '不能增加了', 6],
])('a buyer gets %s', (_, answer, wanted, isTyped, total, message, limit) => {
  const order = confirmedOrder(answer)
  const bounds = boundsOf(order, order.goods_info[0]!)
  expect({ ...bounds.nearest(wanted, isTyped), limit: bounds.limit }).toEqual({ total, message, limit })
})
