import type { Reader, ReadFields, Reads } from '@/common/read'
import { amount, flag, isObject, json, listOf, mapOf, maybe, number, or, record, text } from '@/common/read'
import { activityFields, activityPart } from './activity'
import { goodsCoupon } from './coupon'
import { form, formFields } from './form'
import { goodsFields } from './goods'

/** How many a buyer may have, while `buy_limit` is on. */
const limits = { buy_limit: flag, max_buy: number, single_min_buy: number, single_max_buy: number }

/** What the button of the shop's own does, in place of the buy button. */
const ownButton = record({
  name: text,
  price_text: text,
  /** "1" opens a pop-up, "2" a link, "3" calls a phone. */
  click_style: text,
  click_type: text,
  click_jump_url: text,
  btn_jump_link_wxappid: text,
  click_telephone: text,
  click_pop_button_text: text,
  click_pop_content: text,
  click_pop_image: text,
})

/** What makes a share of it look better. */
const sharing = {
  /** On when the words and the picture below are meant. */
  share_title_type: flag,
  share_title: text,
  share_description: text,
  share_logo: text,
  share_wxapp_logo: text,
}

/** Words and pictures that a buyer can pass on. */
const material = record({
  /** "0" for the goods' own title, "1" for `description`. */
  description_type: text,
  description: text,
  /** "0" for pictures, else a video. */
  material_type: or(text, '0'),
  /** The pictures are those of the goods. */
  default_config: flag,
  thumb_all: json(listOf(text)),
  video: text,
  video_thumb: text,
})

/** From `number` pieces on, each costs `value`. */
export const priceStep = record({ number, value: amount })

/** Which buttons the bar of wholesale goods has; the shop can also choose none. */
const wholesaleButtons: Reader<string[], string[]> = value => isObject(value) ? listOf(text)(value) : ['1', '2', '3']

/** A goods as its own page has it. */
export const detailGoods = record({
  ...goodsFields,
  /** 0 physical, 1 virtual, 2 card secret, 3 appointment, 5 counted visits, 6 recharge, 8 wholesale, 9 medicine, 13 cross-border. */
  type: number,
  thumb_all: listOf(text),
  video: text,
  video_thumb: text,
  /** The shop's HTML. */
  content: text,
  params: listOf(record({ key: text, value: text })),
  params_switch: or(flag, true),
  /** What the shop promises with it. */
  label: listOf(record({ name: text, content: text })),
  goods_unit: or(text, '件'),
  is_activity_goods: flag,
  real_sales: number,
  ext_field: record({
    ...limits,
    ...sharing,
    /** How the first level of options is drawn: "0" words, "1" small pictures, "2" large ones. */
    option_type: or(text, '0'),
    show_stock: flag,
    show_sales: or(flag, true),
    title_tag: text,
    title_tag_color: text,
    price_diy: text,
    buy_button_type: text,
    buy_button_settings: ownButton,
    /** The price of wholesale goods depends on the number. */
    wholesale_settings: record({ step_status: flag }),
  }),
  material: maybe(material),
  form_status: flag,
  form_data: form,
  sub_shop_id: text,
  warehouse_id: text,
  dispatch_express: flag,
  dispatch_intracity: flag,
  dispatch_verify: flag,
  dispatch_verify_point_count: number,
  /** What delivery costs: "0" what `trade` says, "1" the template's price, "2" `dispatch_price`, "3" is agreed upon. */
  dispatch_type: text,
  dispatch_price: amount,
  trade: record({ freight_type: text, freight_content: text }),

  /** "0" no price for members, "1" the level's discount, others a price of its own. */
  member_level_discount_type: text,
  /** Credits that come with it: the shop's switch, and the goods' own. */
  credit: record({ give_credit_status: flag, give_credit_type: text }),
  give_credit_status: or(flag, true),
  give_credit_num: number,
  /** What credits and balance may pay: "0" nothing, "1" any part, "2" so much. */
  deduction_credit_type: or(text, '0'),
  deduction_credit: amount,
  deduction_balance_type: or(text, '0'),
  deduction_balance: amount,
  /** How many goods share its full reduction. */
  full_reduce_count: number,

  /** Wholesale: the fewest pieces, the size of a lot, and the steps of the price. */
  wholesale_number_limit: number,
  wholesale_one_lot: number,
  wholesale_step_data: listOf(priceStep),
  wholesale_button: wholesaleButtons,
  /** So many pieces of several goods together cost less. */
  wholesale_mix: flag,
  wholesale_mix_number: number,
  wholesale_mix_price: amount,
  /** "1" for all goods of the shop. */
  wholesale_mix_goods_type: text,

  /** What it costs as a trade-in, over the options. */
  full_exchange_goods: maybe(record({ min: amount, max: amount })),

  appointment: record({
    /** Several times can be chosen at once. */
    multiple_type: flag,
    /** "1" when the shop wants to know so long before: minutes with "1" in the last field, else days. */
    interval_time_type: text,
    interval_time_detail: number,
    interval_time_company: text,
  }),
})
export interface DetailGoods extends Reads<typeof detailGoods> {}

const promoted = record({ goods_id: text, thumb: text, min_price: amount, activity_price: amount })

/** What a goods takes part in, as its own page is told. */
const activities = record({
  ...activityFields,
  /** A day on which members pay less. */
  member_day_discount: flag,
  member_card: record({
    is_member_card: flag,
    is_member_card_price: flag,
    member_card_price: text,
    option_name: text,
    abbreviation: text,
  }),
  /** Prices for members by the time of an appointment. */
  time_list: mapOf(record({ min_price: amount })),
  /** What comes with the purchase. */
  shoppingReward: record({
    reward: maybe(record({
      coupon_title: listOf(record({ coupon_name: text })),
      credit: number,
      balance: amount,
      red_package: record({ money: amount }),
    })),
  }),

  full_deduct: listOf(record({ enough: amount, deduct: amount })),
  packagePrice: maybe(record({
    id: text,
    rules: record({ goods_price: text, goods_num: number }),
    package_price_goods: listOf(promoted),
  })),
  fullExchange: maybe(record({ id: text, rules: record({ limit_price: text }), goods: listOf(promoted) })),
  /** Delivery is free from these amounts or numbers on. */
  free_dispatch: record({ full_free_dispatch: text, single_full_unit_num: text, single_full_quota_price: text }),
  /** The shop lets credits and balance pay a part. */
  credit: flag,
  balance: flag,
})
export interface DetailActivities extends Reads<typeof activities> {}

const address = record({ province: text, city: text, area: text, detail: text })

/** Of a merchant or a store; "0" when it is closed. */
const subShop = record({
  id: text,
  name: text,
  logo: text,
  goods_num: number,
  is_self_shop: flag,
  sub_shop_status: text,
})

const creditEntry = record({
  min_price_credit: number,
  min_price: amount,
  credit_shop_stock: number,
  /** "0" when a buyer may have any number. */
  goods_limit_type: or(text, '0'),
  goods_limit_num: number,
})

/** The answer about one goods; the page that needs another field adds it. */
export const detailInfo = {
  data: record({
    goods: detailGoods,
    /** How many of it this member has bought. */
    buy_num: number,
    /** The goods' form as the server prepared it for this member. */
    form_data: formFields,
    /** The merchant or the store that sells it. */
    sub_shop_info: subShop,
    /** `not_dispatch` names areas: with "0" the goods isn't sent there, else only there. */
    dispatch_template: record({ dispatch_price: amount, not_dispatch: text, delivery_type: text }),
  }),
  activity: activities,
  perm: record({ buy: flag, price: flag }),
  /** The shop's plugins that some kinds of goods need. */
  plugin_account: mapOf(flag),
  /** Which kinds of delivery the shop offers. */
  intracity: record({
    express_enable: flag,
    intracity_enable: flag,
    verify_enable: flag,
    dispatch_price: amount,
    /** Some parts of the city have free delivery from an amount on. */
    dispatch_area: record({ dispatch_area: listOf(record({ is_free: flag, free_price: amount })) }),
    shop_address: record({ address }),
    sub_shop_address: record({ address: maybe(address) }),
  }),
  goods_coupon: listOf(goodsCoupon),
  /** Of a goods that the credit shop sells, for credits and money. */
  credit_shop: maybe(creditEntry),
  is_favorite: flag,
  /** The page's address for buyers outside of the app. */
  poster_url: text,
}
export interface DetailInfo extends ReadFields<typeof detailInfo> {}

/** A time at which an appointment can be had. */
const slot = record({
  id: text,
  price: amount,
  activity: record({ member_price: maybe(record({ min_price: amount })) }),
})

const optionPart = maybe(record({ ...activityPart, activity_stock: number, ladder_price: mapOf(amount) }))

/** One combination of items, one of each level. */
export const goodsOption = record({
  id: text,
  price: amount,
  original_price: amount,
  stock: number,
  thumb: text,
  /** Wholesale: it has steps of its own. */
  wholesale_step_data: listOf(priceStep),
  appointment: listOf(slot),
  /** What it costs, and how many there are, in each activity of the goods. */
  activity: record({
    member_price: maybe(record({ min_price: amount })),
    presell: optionPart,
    seckill: optionPart,
    workDiscount: optionPart,
    periodicBuy: optionPart,
    groups: optionPart,
    groupsRebate: optionPart,
    groupsFission: optionPart,
    credit_shop: maybe(record({ id: text, credit_shop_price: amount, credit_shop_credit: number, credit_shop_stock: number })),
  }),
})
export interface GoodsOption extends Reads<typeof goodsOption> {}

export const optionsInfo = {
  /** The levels to choose from: colour, size … */
  spec: listOf(record({ title: text, items: listOf(record({ id: text, title: text, thumb: text })) })),
  /** By the ids of the chosen items in ascending order: "5,12". */
  options: mapOf(goodsOption),
}
export interface OptionsInfo extends ReadFields<typeof optionsInfo> {}
