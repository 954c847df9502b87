import type { LocationQuery } from 'vue-router'
import type { RouteTarget } from '@/common/route'
import type { SearchType } from '@/components/search/searchKinds'
import { pick } from '@/components/search/searchKinds'

const lists: Record<SearchType, string> = {
  商品: '/pagesGoods/goodList/index',
  店铺: '/pagesMerchant/list/index',
  门店: '/pagesMerchant/localLive/list',
}

/** The list that shows what was found. A search for goods stays where it began: among those of a coupon, a card … */
export function foundList(type: SearchType, keywords: string, query: LocationQuery, isFromHistory = false): RouteTarget {
  const scope = type === '商品' ? pick(query, 'card_id', 'option_id', 'from', 'coupon_id', 'giftCard_id', 'quick_id') : {}
  // Words of the history were meant for the whole shop, not for one wholesale.
  const wholesale = type === '商品' && !isFromHistory ? pick(query, 'sub_shop_id', 'wholesale_mix') : {}
  return { path: lists[type], query: { ...scope, ...wholesale, keywords } }
}
