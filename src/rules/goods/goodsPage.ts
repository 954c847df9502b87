import type { Goods } from '@/api/records/goods'
import type { RouteTarget } from '@/common/route'

/** Where a tap on a goods leads, with what the page at hand knows of the buyer's errand: a quick purchase, a member card. */
export function goodsPage({ id, activities }: Goods, { quick_id, card_id, option_id }: Record<string, unknown>): RouteTarget {
  const { free_goods_code } = activities.member_card_free_goods
  const errand = { quick_id, ...(card_id && free_goods_code ? { free_goods_code, card_id, option_id } : {}) }
  const known = Object.entries(errand).filter((pair): pair is [string, string] => typeof pair[1] === 'string')
  return { path: '/pagesGoods/detail/index', query: { goods_id: id, ...Object.fromEntries(known) } }
}
