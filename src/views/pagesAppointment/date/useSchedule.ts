import type { Answer } from '@/api/http/operation'
import type { BookableDay } from '@/api/records/appointment'
import type { Slot } from '@/rules/purchase/appointmentSlots'
import type { Sale } from '@/rules/purchase/sale'
import { shallowRef } from 'vue'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { useAnswer } from '@/composables/useAnswer'
import { memberPriceAt } from '@/rules/purchase/appointmentPrices'
import { bookableAfter, startOf } from '@/rules/purchase/appointmentSlots'

/** A day and its times; neither when there are no days left. */
interface Schedule {
  day?: BookableDay
  slots: Slot[]
}

/** The days on which a goods can be booked, and one of them with its times. `sale` knows the goods' rules and what the buyer pays. */
export function useSchedule(goods_id: string, option_id: string, sale?: Sale) {
  const days = shallowRef<BookableDay[]>([])
  let page = 0
  let pageAll = 1
  let earliest = 0

  const isToCome = (slot: Slot) => startOf(slot) > earliest

  async function askDays() {
    const answer = await goodApi.getAppointDate({ goods_id, page: page + 1 }, { cache: 1 })
    if (!ok(answer)) return answer
    page++
    pageAll = answer.page
    earliest = bookableAfter(answer.time, sale?.detail.data.goods.appointment)
    days.value = [...days.value, ...answer.date]
    return answer
  }
  let asking: ReturnType<typeof askDays> | undefined
  const moreDays = () => asking ??= askDays().finally(() => asking = undefined)

  /** Where all times of a day are over, the next day takes its place. */
  async function scheduleFrom(day?: BookableDay): Promise<Answer<Schedule>> {
    if (!day) {
      if (page >= pageAll) return { error: 0, slots: [] }
      const answer = await moreDays()
      return ok(answer) ? scheduleFrom(days.value[0]) : answer
    }
    const answer = await goodApi.getAppointContent({ goods_id, option_id, time: `${day.timestemp} 00:00:00` })
    if (!ok(answer)) return answer
    const slots = answer.data.map(time => ({ ...time, timestemp: day.timestemp, price: (sale && memberPriceAt(sale, time.id)) ?? time.price })).filter(isToCome)
    if (slots.length) return { error: 0, day, slots }
    const next = days.value[days.value.indexOf(day) + 1]
    days.value = days.value.filter(other => other !== day)
    return scheduleFrom(next ?? days.value[0])
  }

  /** The day that the buyer has tapped, until its times are there. */
  const awaited = shallowRef<BookableDay>()
  const source = useAnswer(() => scheduleFrom(awaited.value ?? days.value[0]))
  async function show(day: BookableDay) {
    awaited.value = day
    await source.load()
    if (awaited.value === day) awaited.value = undefined
  }

  return { days, source, awaited, show, isToCome, moreDays: () => page < pageAll && moreDays() }
}
