import type { Reads } from '@/common/read'
import { amount, flag, listOf, number, or, record, text } from '@/common/read'

/** What can be had, selected and counted: a line of the cart, or an option in the wholesale list. */
export const cartUnit = {
  price: amount,
  total: number,
  stock: or(number, Infinity),
  /** It goes with the next order. */
  is_selected: flag,
  /** Its option is gone: the buyer has to choose another. */
  is_reelect: flag,
  buy_perm: or(flag, true),
}

/** What a line tells of its goods. */
export const cartGoods = {
  goods_id: text,
  thumb: text,
  title: text,
  goods_unit: text,
  /** The store of a chain, or the merchant, that sells it. */
  sub_shop_id: text,
  /** It is no longer sold. */
  is_lose_efficacy: flag,
}

export const cartLine = record({
  ...cartGoods,
  ...cartUnit,
  id: text,
  /** "0" without options. */
  option_id: or(text, '0'),
  option_title: text,
  type: number,
  buy_button_status: flag,
  /** On when orders have bounds; 0 stands for none. */
  buy_limit: flag,
  single_min_buy: number,
  single_max_buy: number,
  /** The bonded warehouse of a cross-border goods. */
  cross_warehouse: text,
  /** The names of the activities that it is bought in. */
  activity_type: listOf(text),
  /** Of a trade-in. */
  activity_price: amount,
  activity_stock: or(number, Infinity),
})
export interface CartLine extends Reads<typeof cartLine> {}
