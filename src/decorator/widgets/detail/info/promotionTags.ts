import type { DetailInfo } from '@/api/records/goodsDetail'
import { promotions, usableCoupons } from '@/rules/goods/promotions'
import { promotionText } from '@/rules/goods/promotionText'

/** What makes the goods cheaper, in a few words: its first coupon, and the first promotion of each type. */
export function promotionTags(detail: DetailInfo, shop: Parameters<typeof promotions>[1]) {
  const [coupon] = usableCoupons(detail)
  const all = promotions(detail, shop)
  const first = all.filter(({ type }, place) => all.findIndex(other => other.type === type) === place)
  return [
    ...coupon ? [{ coupon: true, text: coupon.content }] : [],
    ...first.map(promotion => ({ coupon: false, text: promotionText(promotion, { ...shop, unit: '件' }, 'tag') })),
  ]
}
