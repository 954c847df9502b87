import type { Flag } from './systemSetting'

/** An amount of money as a number or as a text: 12, "12.50", "1.5万". */
export type Amount = number | string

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
  goods_info?: unknown
  rules?: Record<string, unknown>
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
