import type { Reads } from '@/common/read'
import { listOf, or, record, shaped, text } from '@/common/read'
import { goodsActivity } from './activity'
import { goodsCoupon } from './coupon'
import { goodsCategory } from './goods'
import { linkEntry } from './links'

/** Here only 1 means "on"; 2 can mean "off". */
const isOne = shaped(text, value => value === '1')

/** How the shop set up a page for quick purchases. */
const quickBuy = record({
  /** "1" to "6": where the categories stand. */
  page_type: or(text, '1'),
  /** The categories are groups of goods, without levels. */
  group_type: shaped(text, value => value === '2'),
  /** "1" a card with the shop's sign, "2" the sign alone, "3" pictures. */
  header_type: text,
  /** Behind the card: "1" the app's own picture, "2" a colour, "3" a picture. */
  header_bg_type: text,
  header_bg_color: text,
  header_bg_pic: text,
  /** The same for the sign; "1" is white in the card. */
  header_h_bg_type: text,
  header_h_bg_color: text,
  header_h_bg_pic: text,
  header_text_color: text,
  header_chain_shop: isOne,
  header_pics: listOf(record({ ...linkEntry, imgurl: text })),
  /** Shows what makes goods cheaper. */
  activity: isOne,
  search: isOne,

  /** Of categories that aren't chosen, and of goods. */
  text_color: text,
  /** Labels before the names of goods; their corners are "1" two, "2" a point, or all four. */
  label_status: isOne,
  label_type: text,
  label_color: text,
  original_price: isOne,
  /** "1" a stepper once a goods lies in the cart, "2" always the cart button. */
  buy_type: text,

  /** The cart's bar: "1" dark, "2" white, "3" white from edge to edge. */
  button_type: text,
  /** Its goods count in the badge of the shop's cart. */
  cart_type: isOne,
})
export interface QuickBuy extends Reads<typeof quickBuy> {}

export const quickBuyInfo = record({
  quick_buy: quickBuy,
  groups: listOf(goodsCategory),
  coupon: listOf(goodsCoupon),
  full_reduce: listOf(goodsActivity),
})
export interface QuickBuyInfo extends Reads<typeof quickBuyInfo> {}
