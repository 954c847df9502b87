/*
 * Checks the texts and the expiry of a coupon that is passed on to friends. Each sample goes
 * through the sharedCoupons reader first, so the cases also rest on how it reads numbers sent as
 * text and fields left out. One sample is a coupon of random worth, the other a fixed discount.
 */
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { sharedCoupons } from '@/api/records/fissionCoupon'
import { activityRules, isExpired, limitText, sharedCouponFace } from './sharedCoupons'

type Shared = Sent<typeof sharedCoupons>

/**
 * With a time_limit of 1 it counts days from when it is taken, so it has no end date and never
 * reads as expired.
 */
const random = { coupon_name: '手气券', end_discount_price: '20.00', is_open_best_luck: '1', best_luck_value: '50.00', enough: '99.00', time_limit: '1', limit_day: 7 }
/**
 * A get_max_type of 1 sets a limit for each friend, and a get_max_value other than 1 makes it one
 * per day.
 */
const luck: Shared = {
  activity: { coupon_type: 1, rules: { send_coupon_count: '3', get_max_type: 1, get_max_value: '2', get_max_day: '1', random_coupon_data: random } },
  coupon_data: { coupon_sale_limit: 1 },
  last_member_coupon: { discount_price: '6.60' },
  member_coupon_count: 1,
}
/**
 * Its status of 4 alone makes it expired, whatever its end_time. Without a get_max_type friends
 * have no limit, and the counts left out are read as 0.
 */
const discount: Shared = {
  activity: { coupon_type: '3', start_time: '2027-01-01', end_time: '2027-02-01', rules: { limit_order_price: '100.00' } },
  coupon_data: { coupon_name: '折扣券', discount_price: '8.50', enough: 0, time_limit: 0, end_time: '2027-02-01 00:00:00', status: '4', coupon_sale_limit: '1' },
  last_member_coupon: [],
}

// Who shares luck reads the best value, 50, and no minimum; the friend reads the 6.6 received. The
// fixed discount looks the same to both.
it.each<[who: string, Shared, isShare: boolean, face: string, limit: string, expired: boolean]>([
  ['shares luck', luck, true, '手气券 最高50元  - 领券当日起7天内可用 -', '可送出3张优惠券，分享后每人每天限领1张', false],
  ['had luck', luck, false, '手气券 6.6元 满99元可用 - 领券当日起7天内可用 -', '已领取1张优惠券，每人每天限领1张', false],
  ['shares a discount', discount, true, '折扣券 8.5折 满0元可用 有效期至2027-02-01 00:00:00', '可送出0张优惠券，分享后每人不限制领取次数', true],
  ['has a discount', discount, false, '折扣券 8.5折 满0元可用 有效期至2027-02-01 00:00:00', '已领取0张优惠券', true],
])('someone who %s reads what the coupon is worth', (_, sent, isShare, face, limit, expired) => {
  const shared = sharedCoupons(sent)
  const { coupon_name, prefix, price, unit, couponLimit, usedTime } = sharedCouponFace(shared, isShare)
  expect([coupon_name, prefix + price + unit, couponLimit, usedTime].join(' ')).toBe(face)
  expect(limitText(shared, isShare)).toBe(limit)
  expect(isExpired(shared)).toBe(expired)
})

it('explains the rules to who shares, and to friends', () => {
  const linesOf = (sent: Shared, isShare: boolean) => activityRules(sharedCoupons(sent), isShare).flatMap(({ lines }) => lines)
  // The first line is the period, for which this sample has no dates.
  expect(linesOf(luck, true).slice(1)).toEqual([
    '1、单笔订单满0元可获得分享大额优惠券的机会',
    '2、好友领取优惠券，在商城中下单享受优惠',
    '3、可送出3张优惠券，分享后每人每天限领1张',
    '优惠券支持与会员折扣同享',
  ])
  // A coupon_sale_limit of 1 forbids combining for a fixed coupon only; the random one has it too
  // and can still be combined.
  expect(linesOf(discount, false)).toEqual([
    '2027-01-01 至 2027-02-01',
    '1、领取优惠券，在商城中下单享受优惠',
    '2、不限制领取次数',
    '优惠券不支持与会员折扣同享',
  ])
})
