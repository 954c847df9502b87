/*
 * Checks which promotions and how many coupons are found in the details of a goods. Details are
 * written as sent and read by the real reader, so the cases also rely on its defaults for what
 * they leave out.
 */
import type { SentFields } from '@/common/read'
import { expect, it } from 'vitest'
import { detailInfo } from '@/api/records/goodsDetail'
import { record } from '@/common/read'
import { promotions, usableCoupons } from './promotions'

type Sent = SentFields<typeof detailInfo>
const read = record(detailInfo)
const shop = { credit_text: '积分', balance_text: '余额', is_merchant: false }

/**
 * The middle area is the cheapest but not free, so it must be dropped; the other two stand in the
 * wrong order, so that 59 before 100 proves the sorting.
 */
const areas = [{ is_free: 1, free_price: '100' }, { is_free: '0', free_price: 1 }, { is_free: '1', free_price: 59 }]
/**
 * Credits have type 2, which carries an upper limit of 5.00; balance has type 1, which has none.
 */
const deductions: Sent = { data: { goods: { deduction_credit_type: 2, deduction_credit: '5.00', deduction_balance_type: '1' } }, activity: { credit: 1, balance: '1' } }
const groups = { id: '1', rules: { use_coupon: '0' } }

// Found objects name just the fields that matter to a case, while the number of promotions must
// match exactly.
it.each<[what: string, sent: Sent, is_merchant: boolean, found: object[]]>([
  ['credits as a gift', { data: { goods: { credit: { give_credit_status: 1, give_credit_type: '1' }, give_credit_num: '12' } } }, false, [{ name: '送积分', num: 12 }]],
  ['a gift that the shop has switched off', { data: { goods: { credit: { give_credit_status: 0 }, give_credit_num: '12' } } }, false, []],
  ['discounts from a number of pieces on', { activity: { fullReduce: { id: 1, rules: { type: 4 } } } }, false, [{ type: 'fullReduce', name: '满折' }]],
  ['a package', { activity: { packagePrice: { id: 3, rules: { goods_price: 99, goods_num: '3' } } } }, false, [{ id: '3', title: '99元任选3件' }]],
  ['free delivery, nearest first', { data: { goods: { dispatch_intracity: 1 } }, activity: { free_dispatch: { single_full_unit_num: 2 } }, intracity: { intracity_enable: 1, dispatch_area: { dispatch_area: areas } } }, false, [{ classify: 'single_full_unit_num', value: '2' }, { value: '59' }, { value: '100' }]],
  ['what credits and balance may pay', deductions, false, [{ type: 'score', most: '5.00' }, { type: 'balance', most: undefined }]],
  ['a mall of merchants, where they pay nothing', deductions, true, []],
  ['a seckill, which costs what it costs', { ...deductions, activity: { seckill: { id: '1' }, credit: 1 } }, false, []],
])('%s', (_, sent, is_merchant, found) => {
  // Only is_merchant changes between cases, which lets the same deductions be found in a shop and
  // absent in a mall.
  expect(promotions(read(sent), { ...shop, is_merchant })).toMatchObject(found)
})

// There is one coupon in each case, so the count tells whether the goods takes coupons at all. An
// empty list is how no activity is sent.
it.each<[what: string, activity: Sent['activity'], count: number]>([
  ['no activity', [], 1],
  ['a group that takes none', { groups }, 0],
  ['a group that takes them', { groups: { ...groups, rules: { use_coupon: 1 } } }, 1],
  ['a presale', { presell: { id: '1' } }, 0],
])('coupons in %s', (_, activity, count) => {
  expect(usableCoupons(read({ activity, goods_coupon: [{ id: 1 }] }))).toHaveLength(count)
})
