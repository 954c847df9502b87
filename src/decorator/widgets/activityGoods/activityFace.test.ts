/*
 * Runs server-like records through `readGoods`, `activityGoodsItem` and `activityFace` in turn,
 * and checks the words and prices that a card would show. The rows of the table differ in kind of
 * activity and rules, on top of one shared product. Numbers come both as text and as numbers, so
 * the reading of either is tested too.
 */
import type { GoodsActivityKind } from '../goods/decorateGoodsItem'
import type { ActivityFace } from './activityFace'
import type { goodsActivity } from '@/api/records/activity'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { goods as readGoods } from '@/api/records/goods'
import { activityGoodsItem } from '../goods/decorateGoodsItem'
import { activityFace } from './activityFace'

const params = { showprice: 1, orginalPrice: '1', showsales: '1', showReward: 1, salesProgress: 1, showSaleDeposit: '1' }
/**
 * The id matters: rebates are keyed by it, so a rebate for 7 shows a group and one for 8 leaves
 * just a tag.
 */
const row = { id: '7', title: '龙井', sub_title: '头采', price: '168.00', min_price: '150.00', original_price: '198.00', sales: '20', stock: 9, has_option: '0' }

type Case = [what: string, kind: GoodsActivityKind, activity: Sent<typeof goodsActivity>, face: Partial<ActivityFace>, goods?: Sent<typeof readGoods>]

// In the first case 30 sold of 40 make 75%. In the second, the price range takes the place of
// 99.00, and 12345 is shortened to units of ten thousand.
it.each<Case>([
  ['a seckill', 'seckill', { activity_price: '99.00', activity_sales: 30, original_stock: '40' }, { price: '99', original: '¥198', progress: { sold: '75%', sales: '销量30' } }],
  ['its cheapest option', 'seckill', { activity_price: '99.00', price_range: { min_price: '12345', min_original_price: '188' } }, { price: '1.23万', original: '¥188' }, { has_option: '1' }],
  ['a group', 'groups', { activity_price: 120, rules: { success_num: 3 } }, { price: '120', original: '单买价 ¥150', group: { size: '3人团', text: '已拼20件' }, sales: undefined }],
  ['groups with a price for each size', 'groups', { inner_type: '1', activity_price: 120, price_range: { min_price: 90 } }, { price: '90', group: { size: '阶梯团', text: '已拼20件' } }],
  ['a rebate in percent', 'groupsRebate', { rules: { rebate_type: '2', rebate_balance: { 7: { value: 5, type: '1' } } } }, { group: { size: '2人团', text: '返余额5%' } }],
  ['a rebate in money', 'groupsRebate', { rules: { rebate_type: 2, rebate_balance: { 7: { value: 5, type: 2 } } } }, { group: { size: '2人团', text: '返余额￥5' } }],
  ['a rebate for other goods', 'groupsRebate', { rules: { rebate_type: '3', rebate_credit: { 8: 10 } } }, { tag: '2人团', group: undefined }],
  ['free for all', 'groupsFission', { inner_type: 1, activity_price: 100 }, { price: '100', group: { size: '2人团', text: '全员免单' } }],
  ['a deposit first', 'presell', { presell_type: 0, goods_info: { front_money: '20.00', front_money_deduct: '40.50' } }, { price: '168', deposit: '定金￥20抵￥40.5' }],
  ['a deposit, for members', 'presell', { presell_type: '0', member_price: 1 }, { price: '148' }, { activities: { member_price: '148.00' } }],
  ['all at once', 'presell', { presell_type: 1, goods_info: { front_money: '128.00' } }, { price: '128', deposit: undefined }],
])('%s (%s)', (_, kind, activity, face, goods) => {
  // Merged by hand, because `goods` may bring activities of its own, such as a member price, that
  // must stay beside the one under test.
  const activities = { ...goods?.activities, [kind]: { id: '1', ...activity } }
  // Only the fields named in the case are compared; one given as undefined must have no value.
  expect(activityFace(activityGoodsItem(readGoods({ ...row, ...goods, activities }), kind), kind, params, false)).toMatchObject(face)
})

it('has the usual price once the activity is over', () => {
  // The row carries no seckill, and the last argument says that it is over, so the product's own
  // 168 and 198 appear.
  expect(activityFace(activityGoodsItem(readGoods(row), 'seckill'), 'seckill', params, true)).toMatchObject({ price: '168', original: '¥198' })
})
