/*
 * Defines the price rows of the order page as rules, each with a title, an amount and sometimes a
 * note, all worked out from the order, the shop's words and the buyer's choices. Two lists put the
 * rules in order, one for a single shop and one for a mall of merchants. Credit and balance follow
 * what the buyer ticked, while the deposit rule changes the presale's title and adds a total.
 */
import type { Deductions } from './orderChoices'
import type { PriceFacts, PriceRule } from './priceRows'
import type { ConfirmedOrder } from '@/api/records/checkout'
import { cutPrice } from '@/common/price'
import { depositRule } from './deposit'
import { above0, asSent, balanceTitle, cents, creditTitle, giftCardTitle, named, pickCardTitle, short, workDiscount } from './priceRows'

/** The buyer decides what is deducted. */
export interface DeductedPrice extends PriceFacts {
  /**
   * Credit and balance need just these fields, so their rules also accept an order that lacks the
   * rest of `ConfirmedOrder`.
   */
  order: PriceFacts['order'] & Pick<ConfirmedOrder, 'max_deduction_credit' | 'max_deduction_credit_money' | 'max_deduction_balance'>
  choices: Pick<Deductions, 'deduct_credit' | 'deduct_balance'>
}
type Rule = PriceRule<DeductedPrice & { order: ConfirmedOrder }>

/** Goods that travel: ordinary ones, wholesale lots, those from abroad. */
const SENT = [0, 8, 13]
/**
 * The `type` of the invitation's buying rule that makes its title say limited time; another value,
 * or none, says limited number.
 */
const BY_TIME = 1

/** The buyer agrees on the freight with the seller, and types it in. */
export function asksFreight({ consult_dispatch, dispatch_type }: Pick<ConfirmedOrder, 'consult_dispatch' | 'dispatch_type'>) {
  return consult_dispatch && dispatch_type === '10'
}

const subtotal: Rule = {
  title: '商品小计',
  amount({ order: { goods_price, pay_credit }, words }) {
    // Goods paid partly in credit show both: the credit with the shop's word for it, then the
    // money.
    if (pay_credit) return `${pay_credit}${words.credit_text}+￥${cutPrice(goods_price)}`
    return goods_price && `￥${cutPrice(goods_price)}`
  },
}

const coupon: Rule = {
  ...named('优惠券', 'coupon'),
  note({ order: { extra_discount_rules_package: { coupon } } }) {
    if (!coupon) return
    const { enough, coupon_sale_type, discount_price } = coupon
    // With `enough` 100, type "1" and a `discount_price` of 10 read （满￥100减￥10）; another type with
    // 8 reads （满￥100享8折）.
    return coupon_sale_type === '1' ? `（满￥${enough}减￥${discount_price}）` : `（满￥${enough}享${discount_price}折）`
  },
}

const fullDeduct: Rule = {
  ...named('商城优惠', 'full_deduct'),
  note: ({ order: { extra_discount_rules_package: { full_deduct } } }) => full_deduct && `（单笔满￥${full_deduct.enough}立减￥${full_deduct.deduct}）`,
}

export const credit: PriceRule<DeductedPrice> = {
  title: creditTitle,
  // The amount is false when there is nothing to deduct or the buyer has switched it off.
  amount: ({ order, choices }) => order.max_deduction_credit > 0 && choices.deduct_credit && `-￥${cutPrice(order.max_deduction_credit_money)}`,
}
export const balance: PriceRule<DeductedPrice> = {
  title: balanceTitle,
  // Converted before comparing, since a text such as "0.00" would count as true by itself.
  amount: ({ order, choices }) => Number(order.max_deduction_balance) > 0 && choices.deduct_balance && `-￥${cutPrice(order.max_deduction_balance)}`,
}

const presale: Rule = {
  title: ({ order }) => depositRule(order) ? '定金抵扣优惠' : '预售优惠',
  amount({ order: { extra_discount_rules_package: { presell } } }) {
    // The title decides whether there is an amount; the deduction is shown as it stands, without
    // rounding.
    return presell?.title && `-￥${presell.actual_deduct}`
  },
}

const freight: Rule = {
  title: '运费',
  amount({ order }) {
    // The first goods stands for the whole order. Without goods the type becomes -1, which is not
    // in `SENT`, so no freight is given.
    const isSent = SENT.includes(order.goods_info[0]?.type ?? -1) && order.dispatch_type !== '20'
    // A freight that the buyer types in has no amount here.
    return isSent && !asksFreight(order) && `￥${short(order.dispatch_price)}`
  },
  note({ order: { dispatch_type, extra_package: { intracity_setting } }, words }) {
    // Only delivery of kind "30" gets a note: the sum from which it is free, or else the shop's
    // word for this delivery.
    if (dispatch_type !== '30') return
    return intracity_setting?.is_free ? `（满${intracity_setting.free_price}元免配送费）` : `（${words.intracity}）`
  },
}

const invitation: Rule = {
  ...named('', 'commission_explosive', short),
  // Must follow the spread, because it replaces the empty title given to `named`.
  title: ({ order }) => `${order.extra_package.commission_explosive?.rules.buy.type === BY_TIME ? '限时' : '限量'}优惠：`,
}

/** The deposit and what is paid later. */
const total: Rule = {
  title: '合计',
  amount({ order }) {
    const deposit = depositRule(order)
    // Both parts become numbers first, as adding texts would join them: "20.00" and "5.5" give
    // ￥25.50.
    return deposit && `￥${(Number(order.pay_price) + Number(deposit.front_money)).toFixed(2)}`
  },
}

/** What the order page tells of a price. */
export const orderPriceRows: Rule[] = [
  subtotal,
  above0('换购优惠', 'fullExchange', short),
  above0('会员日折扣', 'member_day_discount', short),
  above0('套餐优惠', 'packagePrice', cents),
  above0('周期购优惠', 'periodicBuy', cents),
  above0('拼团优惠', 'groups', cents),
  above0('拼团优惠', 'groupsRebate', cents),
  above0('拼团优惠', 'groupsFission', cents),
  above0('团长优惠', 'groups_leader', cents),
  named('会员优惠', 'member_price'),
  named('会员卡优惠', 'member_card'),
  coupon,
  fullDeduct,
  named('满减/折', 'full_reduce'),
  credit,
  balance,
  presale,
  above0('秒杀优惠', 'seckill', asSent),
  named(giftCardTitle, 'gift_card'),
  named(pickCardTitle, 'pick', short),
  workDiscount,
  named('抖券兑换：', 'douyin_code', short),
  freight,
  invitation,
  total,
]

/** The same in a mall of merchants, who tell their freight and their own discounts beside their goods. */
export const merchantsPriceRows: Rule[] = [
  subtotal,
  above0('套餐优惠', 'packagePrice', cents),
  named('会员优惠', 'platform_member_price'),
  above0('会员日折扣', 'member_day_discount', short),
  above0('拼团优惠', 'groups', cents),
  above0('团长优惠', 'groups_leader', cents),
  named('平台优惠券', 'platform_coupon'),
  named('平台满减', 'platform_full_deduct'),
  named(creditTitle, 'platform_credit'),
  named(balanceTitle, 'platform_balance'),
  above0('秒杀优惠', 'seckill', asSent),
  named(giftCardTitle, 'gift_card'),
  workDiscount,
]
