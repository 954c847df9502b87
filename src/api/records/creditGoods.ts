import type { Amount } from './goods'
import type { Flag } from './settings'

/** What the credit shop sells for credits and money: a goods, or a coupon. */
export interface CreditGoodsRow {
  id: string
  goods_id: string
  /** "1" is a coupon. */
  type: number | string
  sale: number | string
  credit_shop_stock: number | string
  min_price_credit: number | string
  min_price: Amount
  shop_goods?: { thumb: string, title: string, sub_title: string, has_option: Flag, price: Amount, goods_type: number | string }
  shop_coupon?: { coupon_name: string, content: string, coupon_sale_type: string, balance: Amount, credit: number | string }
}

/** A goods of another shop system that this shop offers too. */
export interface EcGoodsRow {
  id: string
  title: string
  thumb_img: string
  sale: number | string
  sale_price: Amount
  stock_num: number | string
}
