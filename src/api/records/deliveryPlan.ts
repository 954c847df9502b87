import type { Reads } from '@/common/read'
import { flag, listOf, number, or, record, text } from '@/common/read'

const period = record({
  periodic: text,
  periodic_date: text,
  /** 10 while it hasn't left. */
  status: number,
  /** Off for one that was given back. */
  is_count: or(flag, true),
  can_postpone: flag,
})
export interface Period extends Reads<typeof period> {}

const base = record({
  first_date: text,
  /** 1 daily, 2 weekly, 3 monthly; `delivery_value` is the day of the week or of the month. */
  delivery_type: number,
  delivery_value: text,
  /** Of a daily plan: "2" only on workdays, "3" only at weekends. */
  rules: record({ delivery_type_day: text, postpone_status: flag }),
  goods_num: number,
  count_periodic: number,
  count_periodic_send: number,
})
export interface PeriodPlanBase extends Reads<typeof base> {}

/** When the parts of a periodic purchase come. */
export const deliveryPlan = record({ base, periodic: listOf(period) })

/** The days to which a visit can be moved. */
export const applyYear = record({ year: text, month: listOf(record({ mouth: text, day: listOf(text) })) })
export interface ApplyYear extends Reads<typeof applyYear> {}
