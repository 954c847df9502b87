import type { Reader, Reads, Sent } from '@/common/read'
import { formartOptPrice } from '@/common/price'
import { amount, flag, isObject, listOf, mapOf, maybe, number, or, record, text } from '@/common/read'

const ownPart = record({
  activity_price: maybe(amount),
  /** What groups call it. */
  price: maybe(amount),
  /** What a presale takes first, and what that counts for when the rest is paid. */
  front_money: maybe(amount),
  front_money_deduct: maybe(amount),
  presell_stock: number,
})

/** Of a goods without options. Most activities write it as a list with one entry. */
const goodsInfo: Reader<Reads<typeof ownPart>, Sent<typeof ownPart> | Sent<typeof ownPart>[]> = value =>
  ownPart(Array.isArray(value) ? value[0] : value)

export const fullReduceRules = {
  /** "1" and "3" take an amount off, "2" and "4" give a discount; "3" and "4" count pieces, not money. */
  type: or(text, '1'),
  /** "1" once, "2" again and again. */
  preferential_type: or(text, '1'),
  preferential_rules: listOf(record({ condition: amount, value: amount })),
}

/** What the starter of a group gets back: "1" a coupon, "2" money, "3" credits, "4" a red packet; by goods id where goods differ. */
const rebateRules = {
  rebate_type: text,
  /** In percent with type "1". */
  rebate_balance: mapOf(record({ value: text, type: text })),
  rebate_credit: mapOf(text),
  rebate_red_package: record({ money: maybe(amount) }),
}

/** How many make a group; by level where each size has a price of its own. */
const groupSizes: Reader<Partial<Record<string, number>>, string | number | Record<string, number>> = value =>
  isObject(value) ? mapOf(number)(value) : { 0: number(value) }

/** A goods in an activity: seckill, group, presale … Each kind fills in its own part. */
export const goodsActivity = record({
  id: text,
  activity_price: maybe(amount),
  /** For goods with options. */
  price_range: record({
    min_price: maybe(amount),
    max_price: maybe(amount),
    min_original_price: maybe(amount),
    min_normal_price: maybe(amount),
    min_price_deduct: maybe(amount),
  }),
  goods_info: goodsInfo,
  rules: record({
    ...fullReduceRules,
    ...rebateRules,
    success_num: or(groupSizes, { 0: 2 }),
    /** "0" when a buyer may have any number. */
    limit_type: or(text, '0'),
    limit_num: number,
  }),
  /** How many of them this buyer has. */
  buy_count: number,
  activity_stock: number,
  activity_sales: number,
  original_stock: number,

  start_time: text,
  end_time: text,
  /** Announced before it starts. */
  is_preheat: flag,
  /** What kind of activity is announced; lists leave it out. */
  activity_type: text,

  /** Groups: "1" has a price for each group size. Work discounts: "0" for colleagues, "1" for friends. */
  inner_type: text,
  /** The lowest price for each group size, by level. */
  every_ladder_min_price: mapOf(amount),
  /** Work discounts: the buyer has joined the group that they are for. */
  has_join_map: or(flag, true),

  /** Presales: "0" takes a deposit first, until `pay_front_end_time`. */
  presell_type: text,
  pay_front_end_time: text,
  /** On when members pay their own price. */
  member_price: flag,
  /** Of goods with options. */
  presell_stock: number,
  /** On when a buyer may have `limit_num`, and has `member_goods_count`. */
  buy_limit: flag,
  limit_num: or(number, 1),
  member_goods_count: number,
})
export interface GoodsActivity extends Reads<typeof goodsActivity> {}

const activity = maybe(goodsActivity)

const priceRange = record({ min_price: amount, max_price: amount })
/** Lists write one price, the goods page the lowest and the highest of the options: "10.00-12.00". */
const memberPrice: Reader<string, Sent<typeof amount> | Sent<typeof priceRange>> = value => {
  if (!isObject(value)) return amount(value)
  const { min_price, max_price } = priceRange(value)
  return formartOptPrice(`${min_price}-${max_price}`)
}

/** What a goods takes part in, and what this member gets for it. */
export const activities = record({
  presell: activity,
  seckill: activity,
  groups: activity,
  groupsRebate: activity,
  groupsFission: activity,
  fullReduce: activity,
  workDiscount: activity,
  periodicBuy: activity,
  preheat_activity: activity,
  member_price: maybe(memberPrice),
  commission: amount,
  integral_commission: number,
  member_card_free_goods: record({ free_goods_code: text, status: flag }),
})
export interface Activities extends Reads<typeof activities> {}
export type ActivityKind = 'presell' | 'seckill' | 'groups' | 'groupsRebate' | 'groupsFission' | 'fullReduce' | 'workDiscount' | 'periodicBuy'
