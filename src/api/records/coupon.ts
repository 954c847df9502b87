import type { ReadFields } from '@/common/read'
import { amount, flag, listOf, record, text } from '@/common/read'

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

export const goodsCoupons = listOf(record(couponTerms))
