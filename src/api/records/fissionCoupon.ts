import type { Reads } from '@/common/read'
import { amount, flag, listOf, number, or, record, shaped, text } from '@/common/read'

const terms = {
  coupon_name: text,
  enough: amount,
  /** 1: `limit_day` days from the day on which it was received, otherwise until `end_time`. */
  time_limit: number,
  limit_day: text,
  end_time: text,
}
const randomCoupon = record({
  ...terms,
  /** The most that it can be worth. */
  end_discount_price: amount,
  /** One of them is worth more than that. */
  is_open_best_luck: flag,
  best_luck_value: amount,
})
const fixedCoupon = record({
  ...terms,
  discount_price: amount,
  /** 4 once it is over. */
  status: number,
  /** 1: not together with a member's discount. */
  coupon_sale_limit: number,
})

const activity = record({
  /** "1" of random value, "3" a discount, others an amount. */
  coupon_type: text,
  start_time: text,
  end_time: text,
  rules: record({
    /** What an order has to cost to bring the coupons. */
    limit_order_price: or(text, '0'),
    send_coupon_count: number,
    /** 1: a friend can have so many, of all when `get_max_value` is 1, or each day. */
    get_max_type: number,
    get_max_value: number,
    get_max_activity: number,
    get_max_day: number,
    random_coupon_data: randomCoupon,
  }),
})

const takenCoupon = record({
  avatar: text,
  nickname: text,
  create_time: text,
  discount_price: amount,
  /** The largest of all. */
  is_best_luck: flag,
})

/** Coupons that a buyer can pass on to friends, and who has taken one. */
export const sharedCoupons = shaped(record({
  activity,
  invite_member_id: text,
  coupon_data: fixedCoupon,
  /** What this member has got. */
  last_member_coupon: record({ discount_price: amount }),
  member_coupon_count: number,
  record_list: record({ list: listOf(takenCoupon) }),
}), ({ activity: { coupon_type, rules: { random_coupon_data, ...rules }, ...times }, coupon_data, record_list, ...shared }) => ({
  ...shared,
  ...times,
  rules,
  isDiscount: coupon_type === '3',
  /** Takes the place of the fixed one. */
  random: coupon_type === '1' ? random_coupon_data : undefined,
  fixed: coupon_data,
  recordList: record_list.list,
}))
export interface SharedCoupons extends Reads<typeof sharedCoupons> {}
