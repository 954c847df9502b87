/*
 * Tells which price rows an order has and in what order they stand. A rule reads the order, its
 * price package and the shop's words, and gives an amount; a false or missing amount leaves the
 * row out. The tables list such rules from top to bottom, and priceTable picks one by order type,
 * status, neighbourhood and merchants. Most rules are built by the helpers shared with the
 * checkout, the rest are written here because they need the order itself.
 */
import type { PriceFacts, PriceRule } from '../checkout/priceRows'
import type { OrderFacts } from './orderFacts'
import type { OrderDetail } from '@/api/records/orderDetail'
import { above0, asSent, balanceTitle, cents, creditTitle, giftCardTitle, named, pickCardTitle, short, workDiscount } from '../checkout/priceRows'
import { COUPON_ORDER } from './soldGoods'

/**
 * Adds the order to the facts a rule sees, so the caller has to pass it along with prices and
 * words.
 */
type Rule = PriceRule<PriceFacts & { order: OrderDetail }>

const CREDIT_SHOP = 5
const WITH_DEPOSIT = 0
const BY_TIME = 1
/**
 * Compared with the type of the first goods, not with the order's goods_type.
 */
const COUPONS_OF_STORES = [20, 23]
const RESERVATION = 25
/** Goods that travel: ordinary ones, wholesale lots, those from abroad. */
const SENT = [0, 8, 13]

/** "-￥3.00", or for more "￥3.00". */
const signed = (change: number, plus = '') => `${change < 0 ? '-' : plus}￥${Math.abs(change).toFixed(2)}`

const subtotal: Rule = { title: '商品小计', amount: ({ order }) => `￥${order.goods_price}` }

const withCredits: Rule = {
  ...subtotal,
  // Puts the credits before the money for activity type 5 only: 200 credits and 9.90 read "200积分 +
  // ￥9.90".
  amount: ({ order: { activity_type, pay_credit, goods_price }, words }) =>
    `${activity_type === CREDIT_SHOP ? `${pay_credit}${words.credit_text} + ` : ''}￥${goods_price}`,
}

/** The group price of a store's coupon. */
const groupBuying: Rule = {
  title: '团购优惠',
  // The saving per piece times the number of pieces: 12 instead of 10, three times, gives
  // "-￥6.00". Only the first goods are looked at.
  amount({ order: { goods_info: [first] } }) {
    return first && COUPONS_OF_STORES.includes(first.type) && `-￥${((first.original_price - first.price) * first.total).toFixed(2)}`
  },
}

const presale: Rule = {
  // Type 0 means that a deposit was paid, so its title speaks of the deposit; other presales have
  // a general one.
  title: ({ order }) => order.presell_data?.type === WITH_DEPOSIT ? '定金抵扣优惠' : '预售优惠',
  // Needs both the presale and its deduction. The deduction is written as it was read, "30.00" as
  // "-￥30.00".
  amount({ order: { presell_data, extra_discount_rules_package: { presell } } }) {
    return presell_data && presell?.actual_deduct && `-￥${presell.actual_deduct}`
  },
}

/**
 * Zero means unchanged and has no row. A change of -3 reads "-￥3.00", one of 3 reads "￥3.00"
 * without a plus.
 */
const changed: Rule = { title: '订单改价', amount: ({ order: { change_price } }) => change_price !== 0 && signed(change_price) }
const changedByStaff: Rule = {
  title: '代客改价',
  // The price is a text, so it is compared with "" and "0" before it becomes a number. Here a rise
  // does get its plus: "3" reads "+￥3.00".
  amount: ({ prices: { custom_order_price = '' } }) => !['', '0'].includes(custom_order_price) && signed(Number(custom_order_price), '+'),
}

const freight: Rule = {
  title: '运费',
  // Only goods that travel have freight, and not when picked up (20). An order without goods falls
  // back to -1 and has no row. The text is never empty, so free delivery still shows its row.
  amount: ({ order: { goods_info: [first], dispatch_type, dispatch_price } }) =>
    SENT.includes(first?.type ?? -1) && dispatch_type !== '20' && `￥${short(dispatch_price)}`,
  // Only delivery within the city (30) is named after the title, in the shop's own word.
  note: ({ order, words }) => order.dispatch_type === '30' ? `（${words.intracity}）` : undefined,
}

/**
 * Borrows the amount from the helper; the title has to follow the spread, or the blank one would
 * win.
 */
const invitation: Rule = {
  ...named('', 'commission_explosive', short),
  // Activity type 1 is limited by time, "限时优惠：", the others by number, "限量优惠：".
  title: ({ order }) => `${order.extra_package.commission_explosive.order_activity_type === BY_TIME ? '限时' : '限量'}优惠：`,
}

/** What was paid for an order, and what was taken off. */
const detailPriceRows: Rule[] = [
  withCredits,
  above0('拼团优惠', 'groups', cents),
  above0('拼团优惠', 'groupsRebate', cents),
  above0('会员日折扣', 'member_day_discount', short),
  above0('换购优惠', 'fullExchange', short),
  above0('优惠券抵扣', 'order_import_coupon', short),
  above0('周期购优惠', 'periodicBuy', cents),
  above0('套餐优惠', 'packagePrice', cents),
  above0('拼团优惠', 'groupsFission', cents),
  above0('团长优惠', 'groups_leader', cents),
  presale,
  named('抹零优惠', 'cashier_order_price', cents),
  named('会员优惠', 'member_price'),
  named('会员卡优惠', 'member_card'),
  named('优惠券', 'coupon'),
  named(giftCardTitle, 'gift_card'),
  named('商城优惠', 'full_deduct'),
  named('满减/折', 'full_reduce'),
  named(creditTitle, 'credit'),
  named(balanceTitle, 'balance'),
  above0('秒杀优惠', 'seckill', asSent),
  named(pickCardTitle, 'pick', short),
  freight,
  changed,
  changedByStaff,
  workDiscount,
  named('抖券兑换：', 'douyin_code', short),
  invitation,
]

/** The same in a mall of merchants: their discounts, and the mall's. */
const merchantsDetailPriceRows: Rule[] = [
  subtotal,
  groupBuying,
  changed,
  above0('拼团优惠', 'groups', cents),
  above0('套餐优惠', 'packagePrice', cents),
  above0('团长优惠', 'groups_leader', cents),
  named('店铺优惠券', 'coupon'),
  named('店铺满减', 'full_deduct'),
  above0('会员日折扣', 'member_day_discount', short),
  named('会员优惠', 'platform_member_price'),
  named('平台优惠券', 'platform_coupon'),
  named('平台满减', 'platform_full_deduct'),
  named(creditTitle, 'platform_credit'),
  named(balanceTitle, 'platform_balance'),
  above0('秒杀优惠', 'seckill', asSent),
  named(giftCardTitle, 'gift_card'),
  freight,
  workDiscount,
]

/** What is sold in the neighbourhood has few. */
const localLifePriceRows: Rule[] = [
  { title: '商品小计', amount: ({ order }) => `￥${order.goods_type === RESERVATION ? order.original_goods_price : order.original_price}` },
  { title: '订单改价', amount: ({ order: { change_price } }) => change_price !== 0 && `￥${change_price.toFixed(2)}` },
  { title: '优惠券（免预定费券）', amount: ({ order }) => order.goods_type === RESERVATION && order.free_coupon_id && `-￥${order.goods_price}` },
]

/** The table for an order; coupons, and what isn't paid in the neighbourhood, only have a sum. */
export function priceTable({ order_type, status }: OrderDetail, { isLocalLife }: OrderFacts, is_merchant: boolean) {
  // Has to come before the next line, or an unpaid order of the neighbourhood would already show
  // its changed price.
  if (order_type === COUPON_ORDER || (isLocalLife && status === 0)) return [subtotal]
  // Comes before the question of merchants, so the neighbourhood has the same rows in both kinds
  // of shop.
  if (isLocalLife) return localLifePriceRows
  return is_merchant ? merchantsDetailPriceRows : detailPriceRows
}
