import type { Reads } from '@/common/read'
import { amount, flag, listOf, mapOf, maybe, number, or, record, shaped, text } from '@/common/read'
import { activities } from './activity'
import { goodsCoupons } from './coupon'

/** What the shop shows in place of a price: one that the buyer may not see, or one on request. */
const priceWords = { price_diy: text, buy_button_settings: record({ price_text: text }) }

/** What lists and the goods' own page both tell. */
export const goodsFields = {
  id: text,
  title: text,
  sub_title: text,
  thumb: text,
  price: amount,
  /** Over the options. */
  min_price: amount,
  max_price: maybe(amount),
  original_price: amount,
  stock: number,
  sales: number,
  has_option: flag,
  /** The shop put a button of its own in place of the buy button. */
  buy_button_status: flag,
}

/** A goods as lists have it. */
export const goods = shaped(record({
  ...goodsFields,
  /** The wide picture of lists with one column. */
  single_row_thumb: text,
  /** 0 physical, 1 virtual, 2 card secret, 3 appointment, 5 counted visits, 6 recharge, 8 wholesale, 9 medicine, 13 cross-border. */
  type: maybe(number),
  goodstype: maybe(number),
  /** This buyer may see the price, and may buy. */
  perm_price: or(flag, true),
  perm_buy: flag,
  ext_field: record({
    show_sales: flag,
    title_tag: text,
    title_tag_color: text,
    buy_button_type: text,
    ...priceWords,
  }),
  ...priceWords,
  is_recommand: flag,
  is_new: flag,
  is_hot: flag,
  dispatch_express: flag,
  /** "0" when delivery is free. */
  dispatch_type: text,
  /** Which kinds of goods the shop may sell. */
  plugin_account: mapOf(flag),
  goods_coupon: goodsCoupons,
  /** In quick purchases: a word before the title, and what the best coupon gives. */
  label: text,
  coupon: record({ content: text }),
  activities,
}), ({ type, goodstype, price_diy, buy_button_settings, ext_field, ...row }) => ({
  ...row,
  // Some lists write the type under another name, and the shop's words outside of `ext_field`.
  type: type ?? goodstype ?? 0,
  ext_field: {
    ...ext_field,
    price_diy: price_diy || ext_field.price_diy,
    buy_button_settings: ext_field.buy_button_settings.price_text ? ext_field.buy_button_settings : buy_button_settings,
  },
}))
export interface Goods extends Reads<typeof goods> {}

const category = { id: text, name: text, thumb: text, advimg: text, advurl: text }
const subCategory = record({ ...category, children: listOf(record(category)) })
export const goodsCategory = record({ ...category, children: listOf(subCategory) })
export interface GoodsCategory extends Reads<typeof goodsCategory> {}
