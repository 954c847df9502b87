import type { PlacedCoupon } from './coupon'
import type { Amount, GoodsRow } from './goods'
import type { Flag } from './settings'

/** A merchant of the mall, with some of its goods. */
export interface MerchantRow {
  id: string
  name: string
  logo: string
  goods_num: number | string
  is_self_shop: Flag
  goods: GoodsRow[]
}

/** A merchant with a place of its own, which buyers go to: a restaurant, a hairdresser … */
export interface LocalMerchantRow {
  id: string
  title: string
  logo: string[]
  score: number | string
  tag_name: string
  /** What a visit costs one person. */
  ave_price: Amount
  /** "-1" when it isn't known. */
  distance: string
  goods_list: LocalGoodsRow[]
}

export interface LocalGoodsRow {
  id: string
  title: string
  sub_title?: string
  thumb: string
  price: Amount
  original_price: Amount
  /** "7.5" of ten. */
  discount_num: number | string
  /** 25 for a discount that has to be reserved. */
  type: number | string
}

/** A merchant as its own pages show it. */
export interface Merchant {
  id: string
  name: string
  logo: string
  description: string
  background_image: string
  /** The look that it chose, from 1 on. */
  template_style: number | string
  is_self_shop: Flag
  sub_shop_tag?: { id: number | string, name: string }
  /** 20 once the mall has checked it. */
  verify_status: number | string
  /** 0 for a closed one. */
  sub_shop_status: number | string
  goods_num: number | string
  sales_count: number | string
  view_count: number | string
  coupons?: (PlacedCoupon & { receive: Flag })[]
  /** The activities that its home page shows. */
  groups_show_activity?: Flag
  groups_activity_id?: string
  seckill_show_activity?: Flag
  seckill_activity_id?: string
}
