/*
 * Feeds answers as the server sends them through the record readers and `activityView`, then
 * checks what is made of them: the price in an activity, an announcement, the price outside of
 * activities, the parts that are shown, and the promotion tags. The fixtures at the top build on
 * each other by spreading, and `pageOf` turns them into the page that the functions under test
 * take. Numbers appear both as numbers and as strings, so the reading of either form is covered
 * along the way.
 */
import type { ActivityPrice } from './activityPrice'
import type { PartParams } from './infoParts'
import type { ShownPrice } from './shownPrice'
import type { detailGoods } from '@/api/records/goodsDetail'
import type { Sent, SentFields } from '@/common/read'
import { expect, it } from 'vitest'
import { detailInfo } from '@/api/records/goodsDetail'
import { record } from '@/common/read'
import { activityView } from '@/rules/goods/activityView'
import { activityPrice } from './activityPrice'
import { announcement } from './announcement'
import { infoParts } from './infoParts'
import { promotionTags } from './promotionTags'
import { shownPrice } from './shownPrice'

type Answer = SentFields<typeof detailInfo>
type Goods = Sent<typeof detailGoods>
type Activities = Answer['activity']

const shop = { credit_text: '积分', balance_text: '余额', groups_fission: { mian: '免', miandan: '免单', pintuanmiandan: '拼团免单' }, hasCommission: true, showCommissionIntegral: true }

/**
 * Sales are switched off here. The spread in `pageOf` is shallow, so a row that brings its own
 * `ext_field` replaces this one whole, and an empty one brings the sales back.
 */
const single = { price: '18.00', original_price: '20', stock: 100, has_option: '0', ext_field: { show_sales: 0 } }
const options = { ...single, has_option: 1, min_price: '18.00', max_price: '25.00' }

/**
 * `rest` is spread after the price permission, so a case can take that permission away; `data` and
 * `activity` come after it and can't be overridden by it.
 */
function pageOf(goods: Goods, activity: Activities, rest: Answer = {}) {
  const detail = record(detailInfo)({ perm: { price: 1 }, ...rest, data: { goods: { ...single, ...goods } }, activity })
  return { detail, goods: detail.data.goods, view: activityView(detail.data.goods, detail.activity, shop) }
}

const times = { id: '1', start_time: '2027-01-02 10:00:00', end_time: '2027-01-04 10:00:00' }
/**
 * Goods without options cost the 9 here, goods with options the range from 10 to 12. Groups of
 * several sizes take the range as well, even without options.
 */
const prices = { ...times, activity_price: 9, price_range: { min_price: 10, max_price: '12.00' }, activity_stock: '5' }
const group = { ...prices, rules: { success_num: 3 } }
/**
 * A `presell_type` of 0 asks for a deposit of 5 that counts as 8. The row that sets it to '1'
 * expects the same 5, but as the presale price.
 */
const deposit = { ...times, presell_type: 0, goods_info: { front_money: 5, front_money_deduct: '8.00' }, pay_front_end_time: '2027-01-03 10:00:00' }
/**
 * Months count from 0, so these are 3 and 4 January at ten, in local time; the expected ends match
 * the strings above only if those are read as local time too.
 */
const [firstEnd, end] = [new Date(2027, 0, 3, 10).getTime(), new Date(2027, 0, 4, 10).getTime()]

// The last row has a work discount beside the full reduction and still expects nothing: the full
// reduction is what counts as running, and it has no face.
it.each<[what: string, goods: Goods, activity: Activities, face: Partial<ActivityPrice> | undefined]>([
  ['a seckill', single, { seckill: prices }, { price: '¥9.00', note: '仅剩5件', ends: [{ words: '距活动结束', at: end }] }],
  ['a seckill with options', options, { seckill: prices }, { price: '¥10.00-12.00' }],
  ['options at one price', options, { seckill: { ...prices, price_range: { min_price: 10, max_price: '10.00' } } }, { price: '¥10.00' }],
  ['a group', single, { groups: group }, { labels: ['3人拼团价'], price: '¥9.00', original: '￥20.00' }],
  ['a group with options', options, { groups: group }, { price: '¥10.00起' }],
  ['groups of several sizes', { original_price: 0 }, { groups: { ...prices, inner_type: 1 } }, { labels: ['人多更优惠'], price: '¥10.00', original: undefined }],
  ['a rebate group with options', options, { groupsRebate: group }, { labels: ['3人拼团价'], price: '¥10.00', ends: [{ words: '活动剩余时间', at: end }] }],
  ['a group that can end free', single, { groupsFission: { ...group, free_number_count: '4' } }, { labels: ['3人成团即享免单', '已免单4单'], price: '¥9.00' }],
  ['a price for colleagues', options, { workDiscount: { ...prices, inner_type: 0 } }, { price: '¥10.00', forMembers: true, note: '原价:￥18.00' }],
  ['a periodic purchase', options, { periodicBuy: prices }, { price: '￥10.00~￥12.00' }],
  ['a deposit', single, { presell: deposit }, { labels: ['定金'], price: '￥5.00', note: '可抵扣￥8', ends: [{ words: '距定金结束还剩', at: firstEnd }, { words: '距活动结束还剩', at: end }] }],
  ['a presale for members', single, { presell: { ...deposit, presell_type: '1', member_price: 1 }, member_price: { min_price: 4, max_price: 4 } }, { labels: ['预售价'], price: '￥5.00', forMembers: true, note: undefined }],
  ['a full reduction', single, { fullReduce: times, workDiscount: prices }, undefined],
])('the price of %s', (_, goods, activity, face) => {
  // Wrapped in an object because `toMatchObject` can't compare a bare undefined. It checks just
  // the keys that a row names. The buyer is a member in all rows, which is why the price for
  // colleagues is marked for members.
  expect({ face: activityPrice({ ...shop, ...pageOf(goods, activity), isMember: true }) }).toMatchObject({ face })
})

// An announcement gives way only to a running activity of its own kind: the seckill is told beside
// a group, but not beside another seckill. A presale has no words to announce it, so nothing is
// said.
it.each<[what: string, goods: Goods, activity: Activities, told: { notice: string, price: string } | undefined]>([
  ['a seckill with options', options, { preheat_activity: { ...prices, activity_type: 'seckill' } }, { notice: '秒杀预告', price: '秒杀价¥10.00起' }],
  ['a rebate group with options', options, { preheat_activity: { ...prices, activity_type: 'groupsRebate' } }, { notice: '·拼团预告', price: '拼团价¥10.00' }],
  ['a seckill beside a running group', single, { groups: group, preheat_activity: { ...prices, activity_type: 'seckill' } }, { notice: '秒杀预告', price: '秒杀价¥9.00' }],
  ['the next of the running kind', single, { seckill: prices, preheat_activity: { ...prices, activity_type: 'seckill' } }, undefined],
  ['a presale', single, { preheat_activity: { ...deposit, activity_type: 'presell' } }, undefined],
])('the announcement of %s', (_, goods, activity, told) => {
  expect({ told: announcement(pageOf(goods, activity)) }).toMatchObject({ told })
})

/**
 * Two texts that can stand in for the price: `price_text` goes with the shop's own button,
 * `price_diy` with a price that the buyer has no permission to see.
 */
const ownButton = { buy_button_status: 1, ext_field: { show_sales: 1, buy_button_settings: { price_text: '到店询价' }, price_diy: '会员可见' } }
/**
 * An announced activity stands under one common key, so its kind has to come with it as
 * `activity_type`.
 */
const announced = { preheat_activity: { ...prices, activity_type: 'seckill' } }

// The two sales counters are added: 990 and 20 make 1010, which reads 999+. Wholesale goods name a
// lot for each step, the last one open-ended as ≥10件; without steps there is a single lot that
// starts at the limit of 4. A price on request hides the sales too, though `ownButton` switches
// them on.
it.each<[what: string, goods: Goods, activity: Activities, rest: Answer, face: ShownPrice]>([
  ['one price', { sales: 990, real_sales: '20', ext_field: {} }, [], {}, { price: '￥18.00', original: '￥20', sales: '销量999+' }],
  ['options', { ...options, original_price: 0 }, [], {}, { price: '￥18.00-25.00' }],
  ['member prices', options, { member_price: { min_price: 15, max_price: '15.00' } }, {}, { price: '￥15', original: '￥20' }],
  ['a gift of the member card', options, { member_card_free_goods: { free_goods_code: 'F1' } }, {}, { price: '￥0', original: '￥20' }],
  ['a hidden price', { ...ownButton, buy_button_status: 0 }, [], { perm: { price: 0 } }, { words: '会员可见', sales: '销量0' }],
  ['a price on request', ownButton, [], {}, { words: '到店询价' }],
  ['a price on request, once an activity is announced', ownButton, announced, {}, { price: '￥18.00', original: '￥20', sales: '销量0' }],
  ['wholesale goods', { type: 8, goods_unit: '箱', wholesale_number_limit: 4 }, [], {}, { lots: [{ price: '18.00', from: '4箱起批' }], original: '￥20' }],
  ['their prices by number', { type: '8', wholesale_step_data: [{ number: 5, value: 10 }, { number: '10', value: '9' }] }, [], {}, { lots: [{ price: '10.00', from: '5件起批' }, { price: '9.00', from: '≥10件' }], original: '￥20' }],
])('outside of activities: %s', (_, goods, activity, rest, face) => {
  // Unlike `toMatchObject` above, `toEqual` also fails on further keys that have a value, so a row
  // without `sales` or `original` states that these aren't shown.
  expect(shownPrice(pageOf(goods, activity, rest))).toEqual(face)
})

/**
 * Spread into each page below, so a missing commission or member card was left out by a rule, not
 * for lack of data.
 */
const earning = { commission: { max: 4.2 }, member_card: { is_member_card: 1 } }
/**
 * Despite their names, 1 shows a part and 0 leaves it out.
 */
const everything = { hidecomsission: 1, hidemarket: 1, hideserver: '1', hideMemberCard: '1' }

// Where the shop has chosen nothing, commission and promotions are shown but services aren't. The
// usual price is left out while a group, a work discount or a presale runs, yet it stays with a
// full reduction. The shop's own button takes away the commission.
it.each<[what: string, goods: Goods, activity: object, params: PartParams, parts: string]>([
  ['the shop shows all', single, {}, everything, 'price commission promotions memberCard services'],
  ['the shop has chosen nothing', single, {}, {}, 'price commission promotions'],
  ['the shop shows nothing', single, {}, { hidecomsission: '0', hidemarket: 0 }, 'price'],
  ['the shop has its own button', { buy_button_status: 1 }, {}, everything, 'price promotions memberCard services'],
  ['a seckill is announced', single, announced, everything, 'price memberCard'],
  ['a full reduction runs', single, { fullReduce: times }, {}, 'price commission promotions memberCard'],
  ['a group runs', single, { groups: group }, everything, 'commission promotions'],
  ['a price for colleagues runs', single, { workDiscount: prices }, everything, 'commission memberCard'],
  ['a presale runs', single, { presell: deposit }, {}, ''],
])('below the price while %s', (_, goods, activity, params, parts) => {
  const shown = infoParts(pageOf(goods, { ...earning, ...activity }), params, shop)
  // Names come out in the order of the object's keys, so a row checks that order along with the
  // choice.
  expect(Object.entries(shown).flatMap(([part, isShown]) => isShown ? part : []).join(' ')).toBe(parts)
})

it('names the first coupon and the first promotion of each type', () => {
  // Coupons, reductions and deductions each have a second entry that must not show up. The first
  // one sent wins, not the best: two pieces at 8折 are named although three would get 7折.
  const { detail } = pageOf({ deduction_credit_type: 2, deduction_credit: 5 }, {
    fullReduce: { ...times, rules: { type: 4, preferential_type: 2, preferential_rules: [{ condition: 2, value: 8 }, { condition: 3, value: 7 }] } },
    full_deduct: [{ enough: 99, deduct: 10 }, { enough: 199, deduct: 30 }],
    free_dispatch: { single_full_unit_num: 3 },
    credit: 1,
  }, { goods_coupon: [{ id: 1, content: '满199减20' }, { id: 2, content: '满99减5' }] })
  // The whole list is compared, so the order of the tags counts as well, with the coupon first and
  // the credits last.
  expect(promotionTags(detail, { ...shop, is_merchant: false }).map(({ text }) => text))
    .toEqual(['满199减20', '每满2件享8折', '全场满99.00立减10.00', '单商品满3件包邮', '支持积分抵扣5.00元'])
})
