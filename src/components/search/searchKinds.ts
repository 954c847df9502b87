import type { LocationQuery } from 'vue-router'
import { quickBuyId } from '@/rules/purchase/quickBuyId'

type Scope = Record<string, string>

/** The named parts of a page's query, where they have a value. */
export function pick(query: LocationQuery, ...names: string[]): Scope {
  return Object.fromEntries(names.flatMap(name => query[name] ? [[name, String(query[name])]] : []))
}

/** A search stays among the goods of a coupon or a card, of a store, a wholesale, a quick buy. */
function goodsScope(query: LocationQuery): Scope {
  const list = query.from ? pick(query, 'from', 'coupon_id', 'giftCard_id') : query.card_id ? pick(query, 'card_id', 'option_id') : {}
  return { ...list, ...pick(query, 'sub_shop_id', 'wholesale_mix', 'quick_id') }
}

interface SearchKind {
  page: string
  /** What the search page has to know of the page that the buyer comes from. */
  scope: (query: LocationQuery) => Scope
  /** Stands in the empty input. */
  hint: string
  /** Stands in the box that leads to the search page, where that says something else. */
  linkHint?: string
}

export const searchKinds: Record<'goods' | 'orders' | 'quickBuy', SearchKind> = {
  goods: { page: '/pagesGoods/search/index', scope: goodsScope, hint: '搜索商品', linkHint: '请搜索商品' },
  quickBuy: { page: '/pagesGoods/search/index', scope: query => ({ quick_id: quickBuyId(query) }), hint: '搜索商品' },
  orders: {
    page: '/pagesOrder/search/index',
    scope: query => ({ ...(query.from && pick(query, 'from', 'coupon_id')), ...pick(query, 'sub_shop_id') }),
    hint: '搜索商品名称/订单号/收件人姓名/手机号',
  },
}

/** What a mall of merchants can be searched for. */
export const searchTypes = ['商品', '店铺', '门店'] as const
export type SearchType = typeof searchTypes[number]
