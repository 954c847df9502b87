/*
 * Brings the differently named stock and limit fields of four kinds of activity into one
 * `Allowance`. Each reader first reads the sent fields, then reshapes them, and `mostOf` works out
 * what the buyer may still have.
 */
import { flag, mapOf, maybe, number, record, shaped } from '@/common/read'

/** How much of a goods an activity allows, where it says so. */
export interface Allowance {
  /** What is left for the activity. */
  stock?: number
  /** The same by the option's id. */
  stocks?: Partial<Record<string, number>>
  /** The least of one order. */
  least?: number
  /** What this buyer may still have. */
  most?: number
}

/**
 * Undefined means no limit, while 0 means that it is used up: a limit of 5 with 3 bought leaves 2,
 * and with 7 bought 0, not -2.
 */
const mostOf = (isLimited: boolean, limit: number, bought: number) => isLimited ? Math.max(0, limit - bought) : undefined
const stock = maybe(number)

export const teamAllowance = maybe(shaped(
  record({ activity_stock: stock, limit_type: flag, limit_num: number, buy_count: number }),
  (team): Allowance => ({ stock: team.activity_stock, most: mostOf(team.limit_type, team.limit_num, team.buy_count) }),
))

/**
 * Stock is sent for each option here, so `stocks` is filled and `stock` stays unset; the limit
 * still counts for the goods as a whole.
 */
export const seckillAllowance = maybe(shaped(
  record({ goods_info: mapOf(record({ activity_stock: stock })), rules: record({ limit_type: flag, limit_num: number }), buy_count: number }),
  ({ goods_info, rules, buy_count }): Allowance => ({
    stocks: Object.fromEntries(Object.entries(goods_info).map(([option, goods]) => [option, goods?.activity_stock])),
    most: mostOf(rules.limit_type, rules.limit_num, buy_count),
  }),
))

export const creditAllowance = maybe(shaped(
  record({ credit_shop_stock: stock, goods_limit_type: flag, goods_limit_num: number, buy_count: number }),
  (shop): Allowance => ({ stock: shop.credit_shop_stock, most: mostOf(shop.goods_limit_type, shop.goods_limit_num, shop.buy_count) }),
))

/**
 * `buy_limit` switches both bounds: when it is off, `least` and `most` stay undefined whatever
 * numbers were sent.
 */
export const presaleAllowance = maybe(shaped(
  record({ goods_info: record({ presell_stock: stock }), buy_limit: flag, single_min_buy: number, limit_num: number, buy_count: number }),
  ({ goods_info, buy_limit, single_min_buy, limit_num, buy_count }): Allowance => ({
    stock: goods_info.presell_stock,
    least: buy_limit ? single_min_buy : undefined,
    most: mostOf(buy_limit, limit_num, buy_count),
  }),
))
