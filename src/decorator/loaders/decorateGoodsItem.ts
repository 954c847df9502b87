import type { ActivityKind, GoodsRow } from '@/api/records/goods'
import { media } from '@/api/http/media'
import { readGoods } from '@/api/records/goods'
import { isOn } from '@/common/value'
import { getActivityName } from '@/rules/goods/activities'

export type DecorateGoodsItem = ReturnType<typeof decorateGoodsItem>

/** A goods as the widgets show it, at the price that this buyer pays. */
export function decorateGoodsItem(row: GoodsRow) {
  const goods = readGoods(row)
  const { activities, ext_field, goods_coupon: [goods_coupon] } = goods
  const { member_price, commission, integral_commission, fullReduce } = activities
  return {
    ...goods,
    ...ext_field,
    gid: goods.id,
    activityName: getActivityName(activities),
    thumb: media(goods.thumb),
    single_row_thumb: media(goods.single_row_thumb),
    price: member_price && isOn(member_price) ? member_price : goods.price,
    productprice: goods.original_price,
    commission,
    integral: integral_commission,
    isFullReduce: Boolean(fullReduce),
    goods_coupon,
  }
}

/** The price without the activity: that of the goods, and that of its cheapest option. */
const normalPrices = {
  seckill: ['original_price', 'min_original_price'],
  presell: ['original_price', null],
  groups: ['min_price', 'min_normal_price'],
  groupsRebate: ['min_price', 'min_normal_price'],
  groupsFission: ['min_price', 'min_normal_price'],
} as const satisfies Partial<Record<ActivityKind, unknown>>

export type GoodsActivityKind = keyof typeof normalPrices
export type ActivityGoodsItem = ReturnType<typeof activityGoodsItem>

/** A goods of an activity widget, with its part in that activity, also in one that is only announced. */
export function activityGoodsItem(goods: GoodsRow, kind: GoodsActivityKind) {
  const item = decorateGoodsItem(goods)
  const { [kind]: running, preheat_activity: announced } = item.activities
  const activity = running ?? announced
  const [own, ofOptions] = normalPrices[kind]
  const cheapest = ofOptions && item.has_option && (running?.price_range ?? announced?.price_range)?.[ofOptions]
  return { ...item, price: goods.price, productprice: cheapest || goods[own], activities: { ...item.activities, [kind]: activity } }
}
