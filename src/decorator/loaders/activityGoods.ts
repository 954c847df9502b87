import type { GoodsActivityKind } from './decorateGoodsItem'
import type { Widget } from '@/api/decoration'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/operation'
import { useSettingStore } from '@/store/setting'
import { activityGoodsItem } from './decorateGoodsItem'
import { rowsFrom } from './rowsFrom'

type ActivityWidget = Widget<{
  /** "0" in a mall of merchants: goods of several activities, picked one by one. */
  activityGoodsType?: string
  activityData?: { id?: string }
}, object, { id?: string, seckillData?: { id?: string } }>

const quiet = { errorToast: false }

/** The times of the activity, for the countdown. */
async function getActivity(activity_id: string) {
  const answer = await goodApi.getActivity({ activity_id }, { cache: 10000, ...quiet }).catch(() => null)
  return answer && ok(answer) ? answer : undefined
}

/** Merchants of a mall take part in these with goods of their own. */
const OF_MERCHANTS: GoodsActivityKind[] = ['seckill', 'groups']

/** The goods of one activity that the shop picked; each kind of activity has its own widget. */
export function activityGoods(kind: GoodsActivityKind) {
  return async ({ params, data }: ActivityWidget) => {
    const wanted = { id: data.map(({ id }) => id), get_activity: 1, activity_type: kind }
    const read = (row: Parameters<typeof activityGoodsItem>[0]) => activityGoodsItem(row, kind)
    if (useSettingStore().is_merchant && OF_MERCHANTS.includes(kind) && params.activityGoodsType === '0') {
      const activity_id = data.map(({ seckillData }) => seckillData?.id)
      return rowsFrom(await goodApi.getActivityGoods({ ...wanted, ...(kind === 'seckill' && { activity_id }) }, quiet), read)
    }

    const activity_id = params.activityData?.id
    if (!activity_id) return null
    const [activeInfo, goods] = await Promise.all([getActivity(activity_id), goodApi.goodList({ ...wanted, activity_id }, quiet)])
    const rows = rowsFrom(goods, read)
    return rows && { ...rows, params: { activeInfo } }
  }
}
