import type { ShopFacts } from '../shop/shopFacts'
import type { Activities } from '@/api/records/activity'
import { money } from '@/common/price'

/** What a distributor earns with a goods, as the server wrote it: "￥4.20"; empty when that is nothing. */
export function earnedMoney({ commission }: Activities) {
  const value = Number.parseFloat(commission)
  return value > 0 ? `￥${value < 10000 ? commission : money(commission, { wan: 'cut' })}` : ''
}

/** The same with the credits on top: "￥4.20+积分10". */
export function earnings(activities: Activities, { credit_text, showCommissionIntegral }: ShopFacts) {
  const { integral_commission } = activities
  const credits = showCommissionIntegral && integral_commission > 0 ? `${credit_text}${integral_commission}` : ''
  return [earnedMoney(activities), credits].filter(Boolean).join('+')
}
