import type { Reads } from '@/common/read'
import { amount, flag, listOf, number, record, text } from '@/common/read'
import { placedCoupon } from './coupon'
import { goods } from './goods'

/** A merchant of the mall, with some of its goods. */
export const merchantRow = record({
  id: text,
  name: text,
  logo: text,
  goods_num: number,
  is_self_shop: flag,
  goods: listOf(goods),
})
export interface MerchantRow extends Reads<typeof merchantRow> {}

const localGoods = record({
  id: text,
  title: text,
  sub_title: text,
  thumb: text,
  price: amount,
  original_price: amount,
  /** "7.5" of ten; 0 for none. */
  discount_num: number,
  /** 25 for a discount that has to be reserved. */
  type: number,
})
export interface LocalGoods extends Reads<typeof localGoods> {}

/** A merchant with a place of its own, which buyers go to: a restaurant, a hairdresser … */
export const localMerchant = record({
  id: text,
  title: text,
  logo: listOf(text),
  /** 0 while nobody has rated it. */
  score: number,
  tag_name: text,
  /** What a visit costs one person. */
  ave_price: amount,
  /** "-1" when it isn't known. */
  distance: text,
  goods_list: listOf(localGoods),
})
export interface LocalMerchant extends Reads<typeof localMerchant> {}

/** A merchant as its own pages show it. */
export const merchant = record({
  id: text,
  name: text,
  logo: text,
  description: text,
  background_image: text,
  /** The look that it chose, from 1 on. */
  template_style: number,
  is_self_shop: flag,
  sub_shop_tag: record({ id: text, name: text }),
  /** 20 once the mall has checked it. */
  verify_status: number,
  goods_num: number,
  sales_count: number,
  view_count: number,
  coupons: listOf(record({ ...placedCoupon, receive: flag })),
  /** The activities that its home page shows. */
  groups_show_activity: flag,
  groups_activity_id: text,
  seckill_show_activity: flag,
  seckill_activity_id: text,
})
export interface Merchant extends Reads<typeof merchant> {}
