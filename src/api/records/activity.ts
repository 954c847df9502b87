import type { Reader, Reads, Sent } from '@/common/read'
import { formartOptPrice } from '@/common/price'
import { amount, flag, isObject, joined, listOf, mapOf, maybe, number, or, record, shaped, text } from '@/common/read'

/** What something costs in an activity; each kind fills in its own part. */
export const activityPart = {
  activity_price: maybe(amount),
  /** What groups call it. */
  price: maybe(amount),
  /** What a presale takes first, and what that counts for when the rest is paid. */
  front_money: maybe(amount),
  front_money_deduct: maybe(amount),
  presell_stock: number,
}
const ownPart = record(activityPart)

type SentPart = Sent<typeof ownPart>

/** What it costs: by option id when there are options, else often a list with one entry. */
const goodsInfo: Reader<Reads<typeof ownPart> & { options: string[] }, SentPart | SentPart[] | Record<string, SentPart>> = value => {
  const parts = isObject(value) ? Object.entries(value).filter(([, part]) => isObject(part)) : []
  return {
    ...ownPart(parts[0]?.[1] ?? value),
    /** The ids of those that take part. */
    options: parts.map(([id]) => id),
  }
}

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

/** A group that other buyers have opened, and that still lacks some. */
const runningTeam = record({
  id: text,
  /** Who opened it. */
  nickname: text,
  avatar: text,
  count: number,
  success_num: number,
  end_time: text,
  /** This buyer is in it. */
  is_join: flag,
  /** The size that was chosen, where each has a price of its own. */
  ladder: text,
})
export interface RunningTeam extends Reads<typeof runningTeam> {}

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
    /** Groups: it can also be bought alone. */
    single_buy: flag,
    use_coupon: or(flag, true),
    /** So many of a group get the goods, the others their money back. */
    rand_num: number,
    rules_description_status: flag,
    /** Shows `more_goods_info`. */
    more_goods: flag,
    /** Of periodic purchases: "1" daily, "2" weekly, "3" monthly. */
    delivery_type: joined,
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
  /** Work discounts: the buyer has joined the group that they are for, or may do so. */
  has_join_map: or(flag, true),
  can_join_activity: or(flag, true),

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
  single_min_buy: or(number, 1),
  /** When it is sent: "0" at `send_time`, "1" so many days after the payment. */
  send_type: text,
  send_day: text,
  send_time: text,

  /** Groups that can end free: so many orders were. */
  free_number_count: number,
  /** Groups: this buyer has opened one. */
  has_open: flag,
  team: listOf(runningTeam),
  /** On when the way to the reward is explained. */
  step: flag,
  more_goods_info: listOf(record({ goods_id: text, title: text, thumb: text })),

  /** Periodic purchases: the first day of delivery, if there is any, and the fewest deliveries. */
  early_dispatch_date: shaped(text, date => date === '0' ? '' : date),
  min_option: number,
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

/** Lists write the commission, the goods page the highest of the options. */
function highest<Value, Forms>(read: Reader<Value, Forms>): Reader<Value, Forms | { max: Forms }> {
  return value => read(isObject(value) && 'max' in value ? value.max : value)
}

/** What a goods takes part in, and what this member gets for it. */
export const activityFields = {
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
  commission: highest(amount),
  integral_commission: highest(number),
  /** A member card gives it away; `status` is on once that is used up. */
  member_card_free_goods: record({ free_goods_code: text, price: amount, status: flag }),
}
export const activities = record(activityFields)
export interface Activities extends Reads<typeof activities> {}
export type ActivityKind = 'presell' | 'seckill' | 'groups' | 'groupsRebate' | 'groupsFission' | 'fullReduce' | 'workDiscount' | 'periodicBuy'
