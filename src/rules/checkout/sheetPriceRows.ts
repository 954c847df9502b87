import type { DeductedPrice } from './orderPriceRows'
import type { PriceRule } from './priceRows'
import { balance, credit } from './orderPriceRows'
import { above0, balanceTitle, cents, creditTitle, giftCardTitle, named, pickCardTitle } from './priceRows'

/** What the discount sheet of the scan-to-pay page tells. */
export const sheetPriceRows: PriceRule<DeductedPrice>[] = [
  above0('拼团优惠', 'groups', cents),
  above0('拼团优惠', 'groupsRebate', cents),
  above0('拼团优惠', 'groupsFission', cents),
  above0('团长优惠', 'groups_leader', cents),
  above0('套餐优惠', 'packagePrice', cents),
  above0('会员日折扣', 'member_day_discount', cents),
  named('抹零优惠', 'cashier_order_price', cents),
  named('会员优惠', 'member_price', cents),
  named('会员卡优惠', 'member_card', cents),
  named('优惠券', 'coupon', cents),
  named('商城优惠', 'full_deduct', cents),
  named('满减/折', 'full_reduce', cents),
  credit,
  balance,
  above0('秒杀优惠', 'seckill', cents),
  named(giftCardTitle, 'gift_card', cents),
  named(pickCardTitle, 'pick', cents),
]

/** The same at the counter of a merchant. */
export const merchantSheetPriceRows: PriceRule<DeductedPrice>[] = [
  above0('套餐优惠', 'packagePrice', cents),
  above0('会员日折扣', 'member_day_discount', cents),
  named('会员优惠', 'platform_member_price', cents),
  above0('拼团优惠', 'groups', cents),
  above0('团长优惠', 'groups_leader', cents),
  named('平台优惠券', 'platform_coupon', cents),
  named('商户优惠券', 'coupon', cents),
  named('平台满减', 'platform_full_deduct', cents),
  named(creditTitle, 'platform_credit', cents),
  named(balanceTitle, 'platform_balance', cents),
  above0('秒杀优惠', 'seckill', cents),
  named(giftCardTitle, 'gift_card', cents),
]
