import type { GoodsActivityKind } from '../goods/decorateGoodsItem'
import type { Widget } from '@/api/records/decoration'
import type { Goods } from '@/api/records/goods'
import type { Amount } from '@/common/price'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { goods } from '@/api/records/goods'
import { same } from '@/common/value'
import { useSettingStore } from '@/store/setting'
import { rowsFrom } from '../../rowsFrom'
import { activityGoodsItem, decorateGoodsItem } from '../goods/decorateGoodsItem'

export type ActivityWidget = Widget<{
  /** 0 in a mall of merchants: goods of several activities, picked one by one. */
  activityGoodsType?: number | string
  activityData?: { id?: string }
}, object, { id?: string, seckillData?: { id?: string } }>

const quiet = { errorToast: false }

/** The times of the activity, for the countdown. */
async function getActivity(activity_id: string) {
  const answer = await goodApi.getActivity({ activity_id }, { cache: 10000, ...quiet }).catch(() => null)
  return answer && ok(answer) ? answer : undefined
}

/** True for goods that merchants of a mall brought into activities of their own. */
export function isOfMerchants({ id, params }: { id: string, params: ActivityWidget['params'] }) {
  return useSettingStore().is_merchant && ['seckill', 'groups'].includes(id) && same(params.activityGoodsType, 0)
}

/** The goods of one activity that the shop picked; each kind of activity has its own widget. */
export async function activityGoods(widget: ActivityWidget, kind: GoodsActivityKind) {
  const { params, data } = widget
  const wanted = { id: data.map(({ id }) => id), get_activity: 1, activity_type: kind }
  const read = (row: Goods) => activityGoodsItem(row, kind)
  if (isOfMerchants(widget)) {
    const activity_id = data.map(({ seckillData }) => seckillData?.id)
    return rowsFrom(await goodApi.getActivityGoods({ ...wanted, ...(kind === 'seckill' && { activity_id }) }, quiet), read)
  }

  const activity_id = params.activityData?.id
  // Only groups are also placed without one.
  if (!activity_id && kind !== 'groups') return null
  const [activeInfo, goods] = await Promise.all([activity_id ? getActivity(activity_id) : undefined, goodApi.goodList({ ...wanted, activity_id }, quiet)])
  const rows = rowsFrom(goods, read)
  return rows && { ...rows, params: { activeInfo } }
}

/** Work discounts bring their goods with the page, which calls the price without the activity `productprice`. */
export async function workDiscount({ data }: Widget<object, object, { productprice?: Amount, workDiscountData?: object }>) {
  return {
    data: data.map(({ productprice: min_price, workDiscountData: workDiscount, ...row }) =>
      decorateGoodsItem(goods({ ...row, min_price, activities: { workDiscount } }))),
  }
}
