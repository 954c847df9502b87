/*
 * Serves the purchase that is delivered in several instalments: its goods and rules, the days on
 * which nothing is delivered, and the dates that follow from a chosen first day. The three
 * requests begin with planOf, which finds the product and its periodicBuy activity, and refuse
 * when there is none. The calendar and the check of the first day share isOff, so a day greyed out
 * in one is refused by the other.
 */
import type { Call } from '../server/call'
import type { Params } from '../server/params'
import { goodApi } from '@/api/goodApi'
import { dateUtils, formatDate } from '@/common/date'
import { refuse, serve } from '../server/serve'
import { timesOf } from './activities'
import { rowOf } from './goodsList'
import { activitiesFor, ownPrices, runningPart } from './runningActivities'

const SUNDAY = 0
const OVER = '活动已结束'

const options = ['4', '8', '12']

/**
 * Requests name the goods by goods_id or id and the option by goods_option_id or option_id; the
 * defaults settle which is used. Without a matching option own is undefined, and getPeriodDate
 * falls back to the activity's price for the goods.
 */
function planOf({ id, goods_id = id, option_id, goods_option_id = option_id }: Params, call: Call) {
  const product = call.shop.goods.find(product => product.id === goods_id)
  const activity = product && activitiesFor(product).find(({ kind }) => kind === 'periodicBuy')
  if (!activity) return
  const { early_dispatch_date, ...part } = runningPart(activity, product, call)
  const own = ownPrices(activity, product).find(({ option }) => option.id === goods_option_id)
  return { product, activity, part, own, start: String(early_dispatch_date) }
}

serve(goodApi.getPeriodDate, (params, call) => {
  const plan = planOf(params, call)
  if (!plan) return refuse(OVER)
  const { product, activity, part, own, start } = plan
  return {
    data: {
      goods: { ...rowOf(product), price_unit: own?.price ?? activity.prices[product.id]!.toFixed(2) },
      goods_option: own ? { title: own.option.items.map(({ title }) => title).join('，') } : [],
    },
    activity: { periodicBuy: { ...part, start_time: start, rules: { ...new Object(part.rules), options, limit_buy: '5' } } },
  }
})

function daysBetween(start: string, end: string) {
  const days: Date[] = []
  // The loop moves one Date along, so each day is copied; otherwise all entries would be the same
  // object. The end day is included.
  for (const day = dateUtils.parse(start); day <= dateUtils.parse(end); day.setDate(day.getDate() + 1)) days.push(new Date(day))
  return days
}

/** On Sundays nothing is sent, and not every month has more than 28 days. */
const isOff = (day: Date, delivery_type?: string) => day.getDay() === SUNDAY || (delivery_type === '3' && day.getDate() > 28)

serve(goodApi.getDisabledDate, (params, call) => {
  const plan = planOf(params, call)
  if (!plan) return refuse(OVER)
  const days = daysBetween(plan.start, timesOf(plan.activity).end_time)
  return { data: days.filter(day => isOff(day, params.delivery_type)).map(day => formatDate(day)) }
})

/** What would come on a Sunday comes a day later. */
export function deliveryAfter(first: Date, place: number, delivery_type?: string) {
  // Counts from the first day each time, so a shift off Sunday does not carry over: a 28th on a
  // Sunday becomes the day after, and the next month starts from the 28th again.
  const day = new Date(first)
  if (delivery_type === '3') day.setMonth(day.getMonth() + place)
  else day.setDate(day.getDate() + 7 * place)
  if (day.getDay() === SUNDAY) day.setDate(day.getDate() + 1)
  return formatDate(day)
}

serve(goodApi.getFirstDate, (params, call) => {
  const { option_value = '', first_date = '', delivery_type } = params
  const plan = planOf(params, call)
  if (!plan || !options.includes(option_value)) return refuse(OVER)
  const first = dateUtils.parse(first_date)
  // The dates are compared as text, which works while year, month and day come in that order with
  // leading zeros. Refusing days after the 28th for monthly delivery keeps setMonth from spilling
  // into the following month.
  if (first_date < plan.start || first_date > timesOf(plan.activity).end_time || isOff(first, delivery_type)) return refuse('该日期不可配送')
  return { data: Array.from({ length: Number(option_value) }, (_, place) => deliveryAfter(first, place, delivery_type)) }
})
