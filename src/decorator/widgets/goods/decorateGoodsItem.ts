import type { ActivityKind } from '@/api/records/activity'
import type { Goods } from '@/api/records/goods'
import { media } from '@/api/http/media'

export type DecorateGoodsItem = ReturnType<typeof decorateGoodsItem>

/** A goods as the widgets show it, at the price that this buyer pays. */
export function decorateGoodsItem(goods: Goods) {
  const { id, thumb, single_row_thumb, price, activities } = goods
  const { member_price = '0' } = activities
  return {
    ...goods,
    gid: id,
    thumb: media(thumb),
    single_row_thumb: media(single_row_thumb),
    price: Number.parseFloat(member_price) > 0 ? member_price : price,
  }
}

export type GoodsActivityKind = Exclude<ActivityKind, 'fullReduce' | 'workDiscount' | 'periodicBuy'>
export type ActivityGoodsItem = ReturnType<typeof activityGoodsItem>

/** A goods of an activity widget, with its part in that activity, also in one that is only announced. */
export function activityGoodsItem(goods: Goods, kind: GoodsActivityKind) {
  const { activities, price } = goods
  return { ...decorateGoodsItem(goods), price, activities: { ...activities, [kind]: activities[kind] ?? activities.preheat_activity } }
}
