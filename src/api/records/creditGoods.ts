import type { Reads } from '@/common/read'
import { amount, flag, number, record, text } from '@/common/read'

/** What the credit shop sells for credits and money: a goods, or a coupon. */
export const creditGoods = record({
  id: text,
  goods_id: text,
  /** "1" is a coupon. */
  type: text,
  sale: number,
  credit_shop_stock: number,
  min_price_credit: number,
  min_price: amount,
  shop_goods: record({ thumb: text, title: text, sub_title: text, has_option: flag, price: amount, goods_type: number }),
  shop_coupon: record({ coupon_name: text, content: text, coupon_sale_type: text, balance: amount, credit: number }),
})
export interface CreditGoods extends Reads<typeof creditGoods> {}

/** A goods of another shop system that this shop offers too. */
export const ecGoods = record({ id: text, title: text, thumb_img: text, sale: number, sale_price: amount, stock_num: number })
export interface EcGoods extends Reads<typeof ecGoods> {}
