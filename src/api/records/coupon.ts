import type { ReadFields, Reads } from '@/common/read'
import { amount, flag, listOf, number, or, record, text } from '@/common/read'

/** What a coupon gives, and from which amount on. */
export const couponTerms = {
  /** "1" takes an amount off, "2" gives a discount ("8.5" of ten), "10" spares the fee of a reservation. */
  coupon_sale_type: text,
  discount_price: amount,
  enough: amount,
}
export interface CouponTerms extends ReadFields<typeof couponTerms> {}

/** A coupon as decorated pages place it. */
export const placedCoupon = {
  id: text,
  coupon_sale_type: text,
  enough: amount,
  /** What other answers call `discount_price`. */
  price: amount,
  /** Off for one that has to be bought. */
  is_free: flag,
  /** "1" is bought on its own page, others in the coupon centre. */
  pick_type: text,
}
export interface PlacedCoupon extends ReadFields<typeof placedCoupon> {}

/** A coupon that the shop offers. */
const offer = {
  ...couponTerms,
  id: text,
  coupon_name: text,
  /** Off for one that has to be bought. */
  is_free: or(flag, true),
}

/** One that can be used for the goods on whose page it stands. */
export const goodsCoupon = record({
  ...offer,
  /** "满199减20" */
  content: text,
  /** How long it is valid, in the shop's words. */
  time_content: text,
  /** So many this buyer has and hasn't used. */
  can_use_num: number,
  /** Of one merchant of the mall; "0" for the mall's own. */
  sub_shop_id: or(text, '0'),
})
export interface GoodsCoupon extends Reads<typeof goodsCoupon> {}

/** One of the coupon centre. */
export const centreCoupon = record({
  ...offer,
  /** This buyer may have another one. */
  can_receive: flag,
})
export interface CentreCoupon extends Reads<typeof centreCoupon> {}

/** What lists say of a goods' coupons. */
export const goodsCoupons = listOf(record(couponTerms))
