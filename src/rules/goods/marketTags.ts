import type { FullReduceRules, Goods, GoodsCoupon } from '@/api/records/goods'
import { formatMoney } from '@/common/price'
import { same } from '@/common/value'

export interface MarketTag {
  text: string
  coupon?: true
}

export function couponText({ coupon_sale_type, enough, discount_price }: GoodsCoupon) {
  const [from, value] = [formatMoney(enough), formatMoney(discount_price)]
  if (same(coupon_sale_type, 1)) return `满${from}减${value}`
  return same(coupon_sale_type, 2) ? `满${from}享${value}折` : ''
}

/** The first step of a full reduction: "满100减20", "每满2件打8折". */
export function fullReduceText({ type = 1, preferential_type = 1, preferential_rules = [] }: Partial<FullReduceRules> = {}) {
  const [step] = preferential_rules
  if (!step) return '满减'
  const kind = Number(type)
  const [pieces, discount] = [kind > 2, kind % 2 === 0]
  return `${same(preferential_type, 1) ? '满' : '每满'}${formatMoney(step.condition)}${pieces ? '件' : ''}${discount ? '打' : '减'}${formatMoney(step.value)}${discount ? '折' : ''}`
}

/** What makes a goods cheaper: its first coupon, a full reduction, free delivery. */
export function marketTags({ goods_coupon: [coupon], activities: { fullReduce }, isFree }: Goods): MarketTag[] {
  const tags: MarketTag[] = [
    { text: coupon ? couponText(coupon) : '', coupon: true },
    { text: fullReduce ? fullReduceText(fullReduce.rules) : '' },
    { text: isFree ? '包邮' : '' },
  ]
  return tags.filter(({ text }) => text)
}
