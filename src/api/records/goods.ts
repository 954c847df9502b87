import type { Flag } from './settings'
import { isOn, same } from '@/common/value'

/** An amount of money as a number or as a text: 12, "12.50", "1.5万". */
export type Amount = number | string

/** What a presale takes first, and what that counts for when the rest is paid. */
export interface FrontMoney {
  front_money?: Amount
  front_money_deduct?: Amount
}

export interface FullReduceRules {
  /** 1 and 3 take an amount off, 2 and 4 give a discount; 3 and 4 count pieces, not money. */
  type: number | string
  /** 1 once, 2 again and again. */
  preferential_type: number | string
  preferential_rules: { condition: Amount, value: Amount }[]
}

/** What the starter of a group gets back: 1 a coupon, 2 money, 3 credits, 4 a red packet; by goods id where goods differ. */
export interface RebateRules {
  rebate_type: number | string
  /** In percent with type "1". */
  rebate_balance: Partial<Record<string, { value: Amount, type: number | string }>>
  rebate_credit: Partial<Record<string, number | string>>
  rebate_red_package: { money?: Amount }
}

/** A goods in an activity: seckill, group, presale … Each kind fills in its own part. */
export interface GoodsActivity {
  id: string
  activity_price?: Amount
  /** For goods with options. */
  price_range?: Partial<Record<'min_price' | 'max_price' | 'min_original_price' | 'min_normal_price' | 'min_price_deduct', Amount>>
  start_time?: string
  end_time?: string
  /** Announced before it starts. */
  is_preheat?: Flag
  /** Groups: "1" has a price for each group size. Work discounts: 0 for colleagues, 1 for friends. */
  inner_type?: number | string
  /** Work discounts: the buyer has joined the group that they are for. */
  has_join_map?: Flag
  /** 0 takes a deposit first. */
  presell_type?: number | string
  /** Presales: on when members pay their own price. */
  member_price?: Flag
  goods_info?: FrontMoney | { activity_price?: Amount }[]
  rules?: { [rule: string]: unknown } & Partial<FullReduceRules & RebateRules>
  activity_sales?: number | string
  original_stock?: number | string
}

export type ActivityKind = 'presell' | 'seckill' | 'groups' | 'groupsRebate' | 'groupsFission' | 'fullReduce' | 'workDiscount' | 'periodicBuy'

/** What a goods takes part in, and what this member gets for it. */
export interface Activities extends Partial<Record<ActivityKind | 'preheat_activity', GoodsActivity>> {
  member_price?: Amount | null
  commission?: Amount | null
  integral_commission?: Amount | null
  member_card_free_goods?: { free_goods_code?: string, status?: Flag }
}

export interface GoodsCoupon {
  /** "1" takes an amount off, "2" gives a discount. */
  coupon_sale_type: string
  enough: Amount
  discount_price: Amount
}

/** A goods as lists have it. */
export interface GoodsRow {
  id: string
  title: string
  sub_title: string
  thumb: string
  /** The wide picture of lists with one column. */
  single_row_thumb?: string
  price: Amount
  min_price: Amount
  original_price: Amount
  stock: number | string
  sales: number | string
  /** Some lists write `type` so. */
  goodstype?: number | string
  /** 0 physical, 1 virtual, 2 card secret, 3 appointment, 5 counted visits, 6 recharge, 8 wholesale, 9 medicine, 13 cross-border. */
  type: number | string
  has_option: Flag
  /** This buyer may see the price, and may buy. */
  perm_price: Flag
  perm_buy: Flag
  /** The shop put a button of its own in place of the buy button. */
  buy_button_status: Flag
  ext_field: {
    show_sales?: Flag
    title_tag?: string
    title_tag_color?: string
    /** Stands in place of a price that the buyer may not see. */
    price_diy?: string
    buy_button_type?: string
    buy_button_settings?: { price_text?: string }
  }
  is_recommand: Flag
  is_new: Flag
  is_hot: Flag
  dispatch_express: Flag
  /** 0 when delivery is free. */
  dispatch_type: number | string
  /** Which kinds of goods the shop may sell. */
  plugin_account: Record<string, Flag>
  goods_coupon: GoodsCoupon[]
  /** An empty list when there are none. */
  activities: Activities | []
}

export interface GoodsCategory {
  id: string
  name: string
  thumb: string
  advimg?: string
  advurl?: string
  children: GoodsCategory[]
}

/** A goods as the app uses it: what is on or off is a boolean, what is counted a number. */
export type Goods = ReturnType<typeof readGoods>

export function readGoods(row: GoodsRow) {
  const type = Number(row.type ?? row.goodstype)
  return {
    ...row,
    type,
    stock: Number(row.stock),
    sales: Number(row.sales) || 0,
    has_option: isOn(row.has_option),
    perm_price: isOn(row.perm_price ?? true),
    perm_buy: isOn(row.perm_buy),
    buy_button_status: isOn(row.buy_button_status),
    is_recommand: isOn(row.is_recommand),
    is_new: isOn(row.is_new),
    is_hot: isOn(row.is_hot),
    isFree: [0, 8].includes(type) && isOn(row.dispatch_express) && same(row.dispatch_type, 0),
    ext_field: row.ext_field ?? {},
    goods_coupon: row.goods_coupon ?? [],
    activities: Array.isArray(row.activities) ? {} : row.activities ?? {},
  }
}
