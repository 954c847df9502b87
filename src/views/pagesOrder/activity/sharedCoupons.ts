import type { SharedCoupons } from '@/api/records/fissionCoupon'
import { dateUtils } from '@/common/date'
import { money } from '@/common/price'

const OVER = 4

/** How many of the coupons one friend can have; nothing without a limit. */
function friendLimit({ get_max_type, get_max_value, get_max_activity, get_max_day }: SharedCoupons['rules']) {
  if (get_max_type !== 1) return ''
  return get_max_value === 1 ? `每人活动期间限领${get_max_activity}张` : `每人每天限领${get_max_day}张`
}

const sharerLimit = ({ rules }: SharedCoupons) => `可送出${rules.send_coupon_count}张优惠券，分享后${friendLimit(rules) || '每人不限制领取次数'}`

/** What stands on the coupon. Who shares sees the most that it can be worth, a friend what it was worth. */
export function sharedCouponFace({ random, fixed, isDiscount, last_member_coupon }: SharedCoupons, isShare: boolean) {
  const { coupon_name, enough, time_limit, limit_day, end_time } = random ?? fixed
  const most = random?.is_open_best_luck ? random.best_luck_value : random?.end_discount_price
  const isMost = isShare && random !== undefined
  return {
    coupon_name,
    prefix: isMost ? '最高' : '',
    price: money(random ? isShare ? most : last_member_coupon.discount_price : fixed.discount_price),
    unit: isDiscount ? '折' : '元',
    couponLimit: isMost ? '' : `满${money(enough)}元可用`,
    usedTime: time_limit === 1 ? `- 领券当日起${limit_day}天内可用 -` : `有效期至${end_time}`,
  }
}

/** Nobody can take one any more. */
export function isExpired({ random, fixed }: SharedCoupons, now = Date.now()) {
  return random ? random.time_limit !== 1 && now >= dateUtils.parse(random.end_time).getTime() : fixed.status === OVER
}

export function limitText(shared: SharedCoupons, isShare: boolean) {
  return isShare ? sharerLimit(shared) : [`已领取${shared.member_coupon_count}张优惠券`, friendLimit(shared.rules)].filter(Boolean).join('，')
}

/** The rules as the shop explains them: to who shares, and to friends. */
export function activityRules(shared: SharedCoupons, isShare: boolean) {
  const { random, fixed, rules, start_time, end_time } = shared
  const content = isShare
    ? [`单笔订单满${money(rules.limit_order_price)}元可获得分享大额优惠券的机会`, '好友领取优惠券，在商城中下单享受优惠', sharerLimit(shared)]
    : ['领取优惠券，在商城中下单享受优惠', friendLimit(rules) || '不限制领取次数']
  const isCombined = random !== undefined || fixed.coupon_sale_limit !== 1
  return [
    { title: '活动时间', lines: [`${start_time} 至 ${end_time}`] },
    { title: '活动内容', lines: content.map((line, place) => `${place + 1}、${line}`) },
    { title: '优惠叠加', lines: [`优惠券${isCombined ? '' : '不'}支持与会员折扣同享`] },
  ]
}
