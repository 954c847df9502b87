/*
 * Loads the booking when the order changes to a reservation in status 20, and sums it up in
 * changeTime: 0 for any other order, 10 when the date can be moved, otherwise is_apply from the
 * answer. changeTimeDetail shows what was loaded last, with a dash for an empty date or an
 * unlisted verdict.
 */
import type { OrderDetail } from '@/api/records/orderDetail'
import { shallowRef, watch } from 'vue'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { ask } from '@/runtime/dialog'

const RESERVATION = 25
/** The buyer may ask for another date. */
const OPEN = 10
const verdicts: Partial<Record<number, string>> = { 1: '待审核', 2: '已通过', 3: '已拒绝' }

/** The date of a visit that waits for it, and whether it can be moved. */
export function useBookedDate(order: () => OrderDetail | undefined) {
  const changeTime = shallowRef(0)
  const booked = shallowRef({ date: '', re_date: '', is_apply: 0 })

  watch(order, async order => {
    if (order?.goods_type !== RESERVATION || order.status !== 20) return changeTime.value = 0
    const answer = await orderApi.getAppyTimeInfo({ id: order.id })
    // A failed request leaves both former values standing.
    if (!ok(answer)) return
    booked.value = answer
    changeTime.value = answer.is_can_change ? OPEN : answer.is_apply
  })

  function changeTimeDetail() {
    const { date, re_date, is_apply } = booked.value
    return ask({
      title: '改期信息',
      text: [`原预约日期：${date || '-'}`, `申请改期至：${re_date || '-'}`, `审核结果：${verdicts[is_apply] ?? '-'}`].join('\n'),
      okText: '确认',
    })
  }
  return { changeTime, changeTimeDetail }
}
