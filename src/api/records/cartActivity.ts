import type { Reader, Reads, Sent } from '@/common/read'
import { amount, flag, listOf, maybe, number, or, record, text } from '@/common/read'

const rule = record({ condition: text, value: text })

const fullReduce = record({
  /** 1 and 3 take an amount off, others give a discount; 1 and 2 count money, others pieces. */
  activity_type: number,
  /** 1 once, others again and again. */
  preferential_type: number,
  /** The rule that is reached. */
  activity_value: maybe(rule),
  activity_rules: listOf(rule),
})

const packagePrice = record({
  /** So many for this price. */
  activity_value: record({ goods_price: text, goods_num: number }),
  price_data: record({ activity_goods_count: number, diff_count: number }),
})

/** A goods that can be had cheaply once enough has been bought. */
const tradeIn = record({
  id: text,
  activity_id: text,
  option_id: or(text, '0'),
  has_option: flag,
  thumb: text,
  title: text,
  activity_price: amount,
  min_price: amount,
  perm_buy: or(flag, true),
  stock: or(number, Infinity),
  activity_stock: or(number, Infinity),
  /** In the cart as a trade-in. */
  cart_num: flag,
})
export interface TradeIn extends Reads<typeof tradeIn> {}

/** The trade-ins of one activity; so many lie in the cart, and so many more can be taken. */
export const tradeInOffer = {
  goods: listOf(tradeIn),
  total: record({ select_exchange: number, can_select_exchange: number }),
}

const fullExchange = record({
  activity_rules: record({ limit_price: text }),
  activity_data: record({
    /** Enough has been bought. */
    is_meet: flag,
    limit_price: text,
    /** What is missing. */
    needed_price: text,
    /** So many trade-ins lie in the cart, so many of them are selected, and so many more can be taken. */
    select_exchange: number,
    cart_select_exchange: number,
    can_select_exchange: number,
  }),
  exchange_goods_info: record({ goods: listOf(tradeIn) }),
})

interface Forms {
  full_reduce: Sent<typeof fullReduce>
  packagePrice: Sent<typeof packagePrice>
  fullExchange: Sent<typeof fullExchange>
}
type SentActivity = { [Type in keyof Forms]: { type: Type, activity_id: string | number } & Forms[Type] }[keyof Forms]

export type FullReduceGroup = { type: 'full_reduce', id: string } & Reads<typeof fullReduce>
export type PackagePriceGroup = { type: 'packagePrice', id: string } & Reads<typeof packagePrice>
export type FullExchangeGroup = { type: 'fullExchange', id: string } & Reads<typeof fullExchange>
export type GroupActivity = FullReduceGroup | PackagePriceGroup | FullExchangeGroup

const named = record({ type: text, activity_id: text })

/** The activity that holds a group of lines together, if there is one. */
export const groupActivity: Reader<GroupActivity | undefined, SentActivity | { type?: undefined }> = value => {
  const { type, activity_id: id } = named(value)
  switch (type) {
    case 'full_reduce': return { type, id, ...fullReduce(value) }
    case 'packagePrice': return { type, id, ...packagePrice(value) }
    case 'fullExchange': return { type, id, ...fullExchange(value) }
  }
}
