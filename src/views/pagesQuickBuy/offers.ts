import type { GoodsActivity } from '@/api/records/activity'
import type { PromotionRow } from '@/rules/goods/promotionRows'
import { fullReduction } from '@/rules/goods/promotions'
import { promotionText } from '@/rules/goods/promotionText'

const facts = { credit_text: '', is_merchant: false, unit: '件' }

/** "满2件减10" */
export const reductionText = (activity: GoodsActivity) => promotionText(fullReduction(activity), facts, 'tag')

/** A reduction as the sheet lists it, with the way to all that takes part. */
export function reductionRow(activity: GoodsActivity, quick_id: string): PromotionRow {
  const promotion = fullReduction(activity)
  return {
    type: promotion.type,
    name: promotion.name,
    text: promotionText(promotion, facts),
    more: { link: '去凑单', path: '/pagesGoods/activity/fullReduce', query: { id: activity.id, quick_id } },
  }
}
