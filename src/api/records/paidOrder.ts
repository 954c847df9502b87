import type { Reads } from '@/common/read'
import { amount, flag, listOf, maybe, number, or, record, text } from '@/common/read'

/** What the shop puts on the page after a payment. */
export const payMarket = record({
  /** It applies to this order. */
  status: flag,
  /** "2" stands left on white, others in the middle of the theme's colour. */
  type: text,
  bg1_img: text,
  bg2_img: text,
  /** The buttons that are on; "3" is the shop's own. */
  button: listOf(text),
  custom_name: text,
  custom_link: text,
  link_wxappid: text,
  custom_t_color: or(text, '#FF3C29'),
  custom_b_color: or(text, '#FFFFFF'),
  /** "1" a picture with a code, "2" a credit lottery, "3" a picture that leads somewhere. */
  scene: text,
  scene_scan_img: text,
  scene_draw_id: text,
  scene_img: text,
  scene_link: text,
  /** The last of them comes up over the page too. */
  scene_pop: flag,
  scene_pop_img: text,
  order: record({ pay_price: amount, price_discount: amount }),
})
export interface PayMarket extends Reads<typeof payMarket> {}

/** Coupons that a buyer can pass on to friends. */
export const fissionCoupon = record({ fission_coupon_order_id: text, rules: record({ send_coupon_count: number }) })

/** How the order's team stands; 0 while it needs more buyers. */
export const groupsSuccess = record({ success: maybe(number), plugin: text, team_id: text })
export interface GroupsSuccess extends Reads<typeof groupsSuccess> {}

/** A lottery that the order opened to its buyer; "2" brings a picture of its own. */
export const orderDraw = record({ draw_id: text, guide_type: text, guide_pic: text })
