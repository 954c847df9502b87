import type { ActivityName } from './activities'
import type { Amount, FrontMoney, Goods } from '@/api/records/goods'
import { same } from '@/common/value'

type InActivity = Pick<Goods, 'has_option' | 'activities'>

/** What a presale takes now, and what that counts for later; the lowest when the goods has options. */
export function frontMoney({ has_option, activities: { presell } }: InActivity): FrontMoney {
  const { price_range, goods_info } = presell ?? {}
  if (has_option) return { front_money: price_range?.min_price, front_money_deduct: price_range?.min_price_deduct }
  return Array.isArray(goods_info) ? {} : goods_info ?? {}
}

export const takesDeposit = ({ activities: { presell } }: InActivity) => same(presell?.presell_type, 0)

/** What a goods costs in an activity; the lowest when its options or the sizes of its groups differ in price. */
export function activityPrice(goods: InActivity, name: ActivityName): Amount | undefined {
  if (name === 'presell') return takesDeposit(goods) ? undefined : frontMoney(goods).front_money
  const { activity_price, price_range, inner_type, goods_info } = goods.activities[name] ?? {}
  if (goods.has_option || (name === 'groups' && same(inner_type, 1))) return price_range?.min_price
  return activity_price ?? (Array.isArray(goods_info) ? goods_info[0]?.activity_price : undefined)
}
