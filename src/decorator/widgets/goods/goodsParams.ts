import type { Params } from '@/api/http/endpoint'
import type { Widget } from '@/api/records/decoration'

type Choice = number | string

/** A widget of goods, as the shop set it up. */
export type GoodsWidget = Widget<{
  /** 0 the shop's own goods, 1 those of its credit shop, 2 those of another shop system. */
  goodstype?: Choice
  /** 0 picked ones, 1 a category, 2 a group, 3 new, 4 hot, 5 recommended ones. */
  goodsdata?: Choice
  /** Of the credit shop: 0 picked ones, 1 all. */
  creditgoodsdata?: Choice
  goodssort?: Choice
  goodsnum?: Choice
  cateid?: Choice
  groupid?: Choice
  /** Of goods that one merchant sells. */
  sub_shop_id?: string
}, object, { id?: string, gid?: string }>

/** By `goodssort`. */
const sorts = [{ sort: '', by: 'desc' }, { sort: 'sales', by: 'desc' }, { sort: 'price', by: 'desc' }, { sort: 'price', by: 'asc' }]

/** Which goods the shop chose; null when it hasn't. */
function choiceOf({ params: { goodsdata, cateid, groupid, sub_shop_id }, data }: GoodsWidget): Params | null {
  const id = data.flatMap(({ gid }) => gid ?? [])
  switch (String(goodsdata)) {
    // These keep the order in which the shop picked them.
    case '0': return id.length ? { id, pagesize: id.length, sort: '', by: '' } : null
    case '1': return cateid ? { category_id: cateid } : null
    case '2': return groupid ? { group_id: groupid } : null
    case '3': case 'is_new': return { is_new: 1 }
    case '4': case 'is_hot': return { is_hot: 1 }
    case '5': case 'is_recommand': return { is_recommand: 1 }
    case 'merchant': return { sub_shop_id, sort: 'display_order', by: 'desc' }
    default: return {}
  }
}

export function getParams(widget: GoodsWidget): Params | null {
  const { params: { goodssort, goodsnum }, data } = widget
  const choice = choiceOf(widget)
  return choice && { ...sorts[Number(goodssort)], page: 1, pagesize: goodsnum || data.length, goods_coupon: 1, get_activity: 1, ...choice }
}
