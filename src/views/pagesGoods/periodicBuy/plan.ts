import type { PeriodicBuy } from '@/api/records/periodic'
import { dateUtils, formatDate } from '@/common/date'

/** What a buyer has settled so far; empty texts stand for what isn't. */
export interface Plan {
  /** The code of how often it is delivered. */
  delivery_type: string
  /** How many deliveries there are. */
  option_value: string
  /** Pieces of each delivery. */
  total: number
  first_date: string
}

const frequencies: Partial<Record<string, string>> = { 1: '每天1次', 2: '每周1次' }
export const frequencyOf = (delivery_type: string) => frequencies[delivery_type] ?? '每月1次'

export const isInStock = (option_value: string, total: number, { activity_stock }: PeriodicBuy) => Number(option_value) * total <= activity_stock

/** Chooses how often or how many times; a second tap takes it back. The first date was one of the former plan. */
export function choose(plan: Plan, field: 'delivery_type' | 'option_value', value: string): Plan {
  return { ...plan, [field]: plan[field] === value ? '' : value, first_date: '' }
}

export function changeTotal(plan: Plan, wanted: number, activity: PeriodicBuy): Plan {
  const total = Math.min(Math.max(wanted, 1), activity.rules.limit_buy)
  if (total === plan.total) return plan
  // A plan that took the last piece, or would take more, starts anew.
  const isTight = Number(plan.option_value) * plan.total >= activity.activity_stock || !isInStock(plan.option_value, total, activity)
  return { ...plan, total, ...(plan.option_value && isTight && { option_value: '', first_date: '' }) }
}

/** What the buyer still has to choose. */
export function whyNotOrdered({ delivery_type, option_value, first_date }: Plan) {
  if (!delivery_type) return '请选择配送频率'
  if (!option_value) return '请选择配送期数'
  return first_date ? '' : '请选择首期发货时间'
}

/** The last day of a period; one that ends at midnight ends the day before. */
export const lastDay = (end_time: string) => formatDate(new Date(dateUtils.parse(end_time).getTime() - 1))

/** What the calendar says of a day. */
export function dayFace(day: string, deliveries: string[], disabledList: string[], endDate: string) {
  const place = deliveries.indexOf(day)
  return {
    isDelivery: place >= 0,
    info: place === 0 ? '开始' : place > 0 && place === deliveries.length - 1 ? '结束' : '',
    disable: day > endDate || disabledList.includes(day),
  }
}
