/*
 * Turns a list of promotions into the rows that a sheet shows. Each kind gets one row, placed
 * where its first promotion stands in the list; promotionText words it, and others adds the link,
 * the note and the pictures for the kinds that have a page of their own. Nothing is sorted here,
 * so the order of the input decides both which promotion stands for its kind and the order of the
 * rows.
 */
import type { Promotion } from './promotions'
import type { PromotionFacts, PromotionPlace } from './promotionText'
import { promotionText } from './promotionText'

/** A promotion as the sheet lists it. */
export interface PromotionRow {
  type: Promotion['type']
  name: string
  text: string
  /** The page with all that takes part. */
  more?: { link: string, path: string, query: Record<string, string> }
  /** How much that is, and some of it. */
  note?: string
  goods?: { thumb: string, price: string }[]
}

const MOST_PICTURES = 3

/**
 * Gives just the optional parts of a row, which promotionRows spreads over the rest; kinds without
 * a page add nothing.
 */
function others(promotion: Promotion, unit: string): Partial<PromotionRow> {
  switch (promotion.type) {
    // A count of 0 reads as 1, since the goods being looked at takes part itself.
    case 'fullReduce': return {
      more: { link: '去凑单', path: '/pagesGoods/activity/fullReduce', query: { id: promotion.activity.id } },
      note: `共${promotion.goods_num || 1}${unit}商品参与此活动`,
    }
    case 'packagePrice': return {
      more: { link: '去凑单', path: '/pagesGoods/activity/packagePrice', query: { id: promotion.id } },
      note: `共${promotion.goods.length}件商品参与此活动`,
      goods: promotion.goods.slice(0, MOST_PICTURES).map(({ thumb, min_price }) => ({ thumb, price: min_price })),
    }
    case 'fullExchange': return {
      more: { link: '去换购', path: '/pagesGoods/activity/fullExchange', query: { id: promotion.id } },
      note: `共${promotion.goods.length}件商品支持低价换购`,
      goods: promotion.goods.slice(0, MOST_PICTURES).map(({ thumb, activity_price }) => ({ thumb, price: activity_price })),
    }
    // An empty sub_shop_id is sent as '0', so the query has a value for it in either case.
    case 'goods_fixed': return {
      more: { link: '去混批', path: '/pagesGoods/goodList/index', query: { wholesale_mix: '1', sub_shop_id: promotion.sub_shop_id || '0' } },
    }
    default: return {}
  }
}

/** The first promotion of each kind; free delivery with all its conditions. */
export function promotionRows(promotions: Promotion[], facts: PromotionFacts, place?: PromotionPlace): PromotionRow[] {
  return promotions.flatMap(promotion => {
    const { type, name } = promotion
    const alike = promotions.filter(other => other.type === type)
    // Compares by identity: a promotion stays if it is the first of its type, and an empty list
    // drops the others from the flatMap.
    if (alike[0] !== promotion) return []
    // With free delivery over 99元 and from 2箱 on, both texts go into one row; of two "full" steps
    // the second is never told.
    const told = type === 'freeExpress' ? alike : [promotion]
    return {
      type,
      name: ['score', 'balance'].includes(type) ? `${name}抵扣` : name,
      text: told.map(one => promotionText(one, facts, place)).join('；'),
      ...others(promotion, facts.unit),
    }
  })
}
