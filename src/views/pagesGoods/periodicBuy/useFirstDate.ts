import type { Ref } from 'vue'
import type { Plan } from './plan'
import { reactive } from 'vue'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { withLoading } from '@/runtime/loading'

/** The calendar for a plan's first delivery, which shows the others too. The server knows on which days the shop delivers. */
export function useFirstDate(goods_id: string, goods_option_id: string, plan: Ref<Plan>) {
  const calendar = reactive({ open: false, date: '', deliveries: [] as string[], disabledList: [] as string[] })

  /** What follows from this first date. */
  async function show(activity_id: string, first_date: string) {
    Object.assign(calendar, { date: first_date, deliveries: [] })
    if (!first_date) return
    const { delivery_type, option_value } = plan.value
    const answer = await goodApi.getFirstDate({ goods_id, goods_option_id, activity_id, delivery_type, option_value, first_date })
    if (ok(answer) && first_date === calendar.date) calendar.deliveries = answer.data
  }

  async function open(activity_id: string) {
    const { delivery_type, first_date } = plan.value
    const answer = await withLoading(goodApi.getDisabledDate({ goods_id, activity_id, delivery_type, ...(Number(goods_option_id) && { goods_option_id }) }))
    if (!ok(answer)) return
    Object.assign(calendar, { open: true, disabledList: answer.data })
    await show(activity_id, first_date)
  }

  return { calendar, open, show }
}
