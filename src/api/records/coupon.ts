import type { Amount } from './goods'
import type { Flag } from './settings'

/** What a coupon gives, and from which amount on. */
export interface CouponTerms {
  /** 1 takes an amount off, 2 gives a discount ("8.5" of ten), 10 spares the fee of a reservation. */
  coupon_sale_type: number | string
  discount_price: Amount
  enough: Amount
}

/** A coupon as decorated pages place it. */
export interface PlacedCoupon extends Pick<CouponTerms, 'coupon_sale_type' | 'enough'> {
  id: string
  /** What other answers call `discount_price`. */
  price: Amount
  /** 0 for one that has to be bought. */
  is_free: Flag
  /** "1" is bought on its own page, others in the coupon centre. */
  pick_type?: number | string
}
