/*
 * Puts the advantages of a goods into short texts for its card. `marketTags` collects them in a
 * fixed order, and the text functions can also be used alone. Whatever doesn't apply yields an
 * empty text, which is dropped at the end.
 */
import type { GoodsActivity } from '@/api/records/activity'
import type { CouponTerms } from '@/api/records/coupon'
import type { Goods } from '@/api/records/goods'
import { formatMoney } from '@/common/price'

export interface MarketTag {
  text: string
  coupon?: true
}

export function couponText({ coupon_sale_type, enough, discount_price }: CouponTerms) {
  const [from, value] = [formatMoney(enough), formatMoney(discount_price)]
  if (coupon_sale_type === '1') return `满${from}减${value}`
  // An enough of "100.00" and a value of "8.50" give "满100享8.5折"; other types of coupon get no
  // text and so no tag.
  return coupon_sale_type === '2' ? `满${from}享${value}折` : ''
}

/** The first step of a full reduction: "满100减20", "每满2件打8折". */
export function fullReduceText({ type, preferential_type, preferential_rules: [step] }: GoodsActivity['rules']) {
  if (!step) return '满减'
  // The type holds two choices: 3 and 4 count pieces instead of money, 2 and 4 give a discount
  // instead of an amount off.
  const [pieces, discount] = [['3', '4'].includes(type), ['2', '4'].includes(type)]
  return `${preferential_type === '1' ? '满' : '每满'}${formatMoney(step.condition)}${pieces ? '件' : ''}${discount ? '打' : '减'}${formatMoney(step.value)}${discount ? '折' : ''}`
}

/** Only physical goods are sent, sold singly or wholesale. */
const isSentFree = ({ type, dispatch_express, dispatch_type }: Goods) => [0, 8].includes(type) && dispatch_express && dispatch_type === '0'

/** What makes a goods cheaper: its first coupon, a full reduction, free delivery. */
export function marketTags(goods: Goods, reductionText = fullReduceText): MarketTag[] {
  const { goods_coupon: [coupon], activities: { fullReduce } } = goods
  const tags: MarketTag[] = [
    { text: coupon ? couponText(coupon) : '', coupon: true },
    { text: fullReduce ? reductionText(fullReduce.rules) : '' },
    { text: isSentFree(goods) ? '包邮' : '' },
  ]
  // This also removes the coupon entry, whose `coupon` flag is set even when there is no coupon.
  return tags.filter(({ text }) => text)
}
