/*
 * Reads goods and activities as the server sends them, then checks what activityView makes of the
 * two: the price, the activity that runs, the one that is announced, and the badge. A second table
 * asks offerIn for one kind of activity and looks only at the price beside it. The amounts in the
 * shared samples differ from field to field, so an expected price tells which field it came from.
 */
import type { ActivityView } from './activityView'
import type { ActivityKind } from '@/api/records/activity'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { activities as readActivities } from '@/api/records/activity'
import { goods as readGoods } from '@/api/records/goods'
import { activityView } from './activityView'
import { offerIn } from './offer'

type SentActivities = Sent<typeof readActivities>

const shop = { credit_text: '积分', balance_text: '余额', groups_fission: { mian: '免', miandan: '免单', pintuanmiandan: '免单团' }, hasCommission: true, showCommissionIntegral: true }
/**
 * Numbers come as strings or as numbers, and has_option as '0' here but 1 below, so the cases also
 * go through the readers' conversion.
 */
const single = { price: '8.00', min_price: '8.00', original_price: '15.00', stock: '20', has_option: '0' }
const withOptions = { ...single, max_price: '12.00', has_option: 1 }

const prices = { min_price: '5.00', max_price: '6.00' }
/**
 * Serves for other kinds as well, such as groups and workDiscount. Goods without options take
 * activity_price, 4.00, and those with options the range 5.00-6.00. Its stock of 3 differs from
 * the goods' own 20, which is what a price for colleagues shows.
 */
const seckill = { id: '1', activity_price: '4.00', price_range: prices, activity_stock: '3', start_time: '2027-01-02 10:00:00', end_time: '2027-01-03 10:00:00' }
/**
 * inner_type '1' gives each group size a price of its own. People and prices are matched by level:
 * level 2 is 5 people at 5.00. The price shown is the range, not the activity_price of 4.00.
 */
const ladder = { ...seckill, inner_type: '1', rules: { success_num: { 1: 3, 2: 5 } }, every_ladder_min_price: { 1: '6.00', 2: '5.00' } }
/**
 * presell_type 0 means a deposit. Without options the deposit is 1.00, counts for 2 and leaves a
 * stock of 7, from goods_info; with options it is 5.00-6.00, counts for 9.00 and leaves 6.
 */
const deposit = { id: '1', presell_type: 0, goods_info: { front_money: '1.00', front_money_deduct: 2, presell_stock: 7 }, price_range: { ...prices, min_price_deduct: '9.00' }, presell_stock: 6, pay_front_end_time: '2027-01-02 10:00:00' }
/**
 * The goods page gets member prices as a range, lists as a single amount; both forms have to be
 * read.
 */
const membersPay = { min_price: '7.00', max_price: '9.00' }
/**
 * Months count from 0, so this is 2 January, in the time zone of the machine, as the server's
 * times are expected to be read.
 */
const tenOClock = new Date(2027, 0, 2, 10).getTime()

// What is left of a limit is the limit less what was bought: 3 - 1 = 2, while 3 - 4 stops at 0. No
// limit is undefined and must not turn into 0, which means used up. An announcement counts only
// with its activity_type, and a running activity gives the badge before an announced one. In a
// presale the member price needs the presale's own member_price: 1.
it.each<[what: string, goods: Sent<typeof readGoods>, activities: SentActivities | [], view: { [Field in keyof ActivityView]?: object | string | boolean }]>([
  ['no activity', single, [], { price: '8.00', isMemberPrice: false, running: undefined, announced: undefined, badge: undefined }],
  ['options that differ in price', withOptions, [], { price: '8.00-12.00' }],
  ['options at one price', { ...withOptions, max_price: '8.00' }, [], { price: '8.00' }],
  ['a member price in a list', withOptions, { member_price: '7.00' }, { price: '7.00', isMemberPrice: true }],
  ['member prices on the goods page', withOptions, { member_price: membersPay }, { price: '7.00-9.00', isMemberPrice: true }],

  ['a seckill', single, { seckill }, { price: '8.00', running: { kind: 'seckill', price: '4.00', beside: '15.00', stock: 3, sizes: [], startsAt: tenOClock }, badge: { act: '秒杀' } }],
  ['a seckill with options, for a member', withOptions, { seckill, member_price: 7 }, { running: { price: '5.00-6.00' } }],
  ['two activities', single, { groups: seckill, seckill }, { running: { kind: 'seckill' } }],
  ['an announced seckill beside a running group', single, { groups: seckill, preheat_activity: { ...seckill, activity_price: 3, activity_type: 'seckill' } }, { running: { kind: 'groups' }, announced: { kind: 'seckill', price: '3' }, badge: { act: '拼团' } }],
  ['a list that only says that something is announced', single, { preheat_activity: seckill }, { running: undefined, announced: undefined }],
  ['a group', single, { groups: { ...seckill, rules: { success_num: '3' } } }, { running: { price: '4.00', beside: '8.00', isLadder: false, sizes: [{ people: 3, price: '4.00' }] } }],
  ['a group whose price stands in a list', single, { groups: { id: '1', goods_info: [{ price: 4.5 }] } }, { running: { price: '4.5' } }],
  ['groups with a price for each size', single, { groups: ladder }, { running: { price: '5.00-6.00', isLadder: true, sizes: [{ level: '1', people: 3, price: '6.00' }, { level: '2', people: 5, price: '5.00' }] } }],
  ['a group that can end free', single, { groupsFission: seckill }, { badge: { act: '免单团' } }],
  ['a price for colleagues', single, { workDiscount: { ...seckill, inner_type: 0 } }, { running: { price: '4.00', stock: 20 }, badge: { act: '群友价' } }],
  ['a full reduction', single, { fullReduce: { id: '1', activity_price: 0 }, member_price: 7 }, { running: { kind: 'fullReduce', price: '7' }, badge: undefined }],

  ['a presale with a deposit', single, { presell: deposit }, { running: { price: '8.00', deposit: { pay: '1.00', counts: '2', endsAt: tenOClock }, stock: 7 } }],
  ['its options', withOptions, { presell: deposit }, { running: { price: '8.00-12.00', deposit: { pay: '5.00-6.00', counts: '9.00' }, stock: 6 } }],
  ['a presale for members', withOptions, { presell: { ...deposit, member_price: 1 }, member_price: membersPay }, { running: { price: '7.00-9.00' } }],
  ['a presale for everybody', single, { presell: deposit, member_price: 7 }, { running: { price: '8.00' } }],
  ['a presale paid at once', single, { presell: { ...deposit, presell_type: '1' } }, { running: { price: '1.00', deposit: undefined } }],

  ['a limit', single, { seckill: { ...seckill, rules: { limit_type: 1, limit_num: '3' }, buy_count: '1' } }, { running: { limit: 2 } }],
  ['a limit that is used up', single, { seckill: { ...seckill, rules: { limit_type: '1', limit_num: 3 }, buy_count: 4 } }, { running: { limit: 0 } }],
  ['no limit', single, { seckill: { ...seckill, rules: { limit_type: '0', limit_num: 3 } } }, { running: { limit: undefined } }],
  ['a presale\'s own limit', single, { presell: { ...deposit, buy_limit: '1', limit_num: 5, member_goods_count: 2 } }, { running: { limit: 3 } }],
])('%s', (_, goods, activities, view) => {
  // toMatchObject compares only the fields that a row names, so a row can leave out what it isn't
  // about. Lists are compared whole: `sizes: []` allows no sizes.
  expect(activityView(readGoods(goods), readActivities(activities), shop)).toMatchObject(view)
})

/**
 * The price of 8.00 is never expected below; goods without options show min_price, 12.00, or in a
 * seckill original_price, 15.00.
 */
const row = { price: '8.00', min_price: '12.00', original_price: '15.00' }
const announced = { id: '2', price_range: { min_normal_price: '11.00', min_original_price: '14.00' } }

// With options the price comes from the activity's range: min_normal_price for groups,
// min_original_price for a seckill. Where the activity has no range, the announced one steps in
// with 11.00.
it.each<[string, ActivityKind, has_option: number | string, SentActivities, string | undefined]>([
  ['the goods\' own in a group', 'groups', '0', { groups: { id: '1', price_range: { min_normal_price: '10.00' } } }, '12.00'],
  ['that of the cheapest option', 'groups', '1', { groups: { id: '1', price_range: { min_normal_price: '10.00' } } }, '10.00'],
  ['that of an announced activity while this one has none', 'groupsFission', 1, { groupsFission: { id: '1' }, preheat_activity: announced }, '11.00'],
  ['the list price in a seckill', 'seckill', 0, { seckill }, '15.00'],
  ['that of the cheapest option in a seckill', 'seckill', 1, { preheat_activity: announced }, '14.00'],
  ['nowhere without the activity', 'seckill', 1, { groups: announced }, undefined],
])('the price without the activity is %s', (_, kind, has_option, activities, price) => {
  expect(offerIn(readGoods({ ...row, has_option }), readActivities(activities), kind)?.beside).toBe(price)
})
