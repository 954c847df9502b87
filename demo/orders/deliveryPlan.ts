/*
 * Works out the dates of a periodic purchase from what the buyer sent, and lets single deliveries
 * be put off. Dates are not stored: each request computes the plan anew from the first date and
 * the list of postponed deliveries. Both handlers go through that plan, so a postponement shows in
 * the next answer.
 */
import type { MallOrder } from './orders'
import { orderApi } from '@/api/orderApi'
import { dateUtils, formatDate } from '@/common/date'
import { deliveryAfter } from '../goods/periodic'
import { refuse, serveMember } from '../server/serve'
import { kept } from '../server/state'
import { allOrders } from './lists'

/**
 * Has to equal the number that activityNumbers gives to periodicBuy.
 */
const PERIODIC = 16

/** Which deliveries a buyer has put off, by the order's id. */
const postponed = kept('postponed deliveries', () => new Map<string, number[]>())

/** The deliveries of a periodic purchase; one that is put off takes those after it along. */
export function planOf({ id, activity_type, status, sent }: MallOrder) {
  // Unpaid, unconfirmed and closed orders have no plan, and callers read undefined as just that.
  if (activity_type !== PERIODIC || status < 10) return
  const { periodic_delivery_type = '2', periodic_first_date = '', periodic_option_value = 4 } = sent
  const moved = postponed.get(id) ?? []
  const today = formatDate(new Date())
  return Array.from({ length: Number(periodic_option_value) }, (_, place) => {
    const periodic = place + 1
    // With delivery 2 put off, deliveries 1, 2 and 3 lie 0, 2 and 3 steps after the first date.
    const steps = place + moved.filter(one => one <= periodic).length
    const date = deliveryAfter(dateUtils.parse(periodic_first_date), steps, periodic_delivery_type)
    // Dates are compared as text, so both must have the same year-first form. A delivery due today
    // is neither sent nor movable, and one that was put off can't be put off again.
    return { periodic, periodic_date: date, isSent: date < today, isMovable: date > today && !moved.includes(periodic) }
  })
}

serveMember(orderApi.getPeriodInfo, ({ order_id }, call) => {
  const order = allOrders(call).find(({ id }) => id === order_id)
  const plan = order && planOf(order)
  if (!plan) return refuse('订单不存在')
  const { periodic_delivery_type = '2', periodic_first_date = '', periodic_goods_num = '1' } = order.sent
  // Type 2 names a weekday, with Sunday at index 0, so a first date on a Wednesday reads 周三; other
  // types give the day of the month.
  const first = dateUtils.parse(periodic_first_date)
  return {
    data: {
      base: {
        first_date: periodic_first_date,
        delivery_type: periodic_delivery_type,
        delivery_value: periodic_delivery_type === '2' ? `周${'日一二三四五六'[first.getDay()]}` : first.getDate(),
        rules: { delivery_type_day: '1', postpone_status: '1' },
        goods_num: periodic_goods_num,
        count_periodic: plan.length,
        count_periodic_send: plan.filter(({ isSent }) => isSent).length,
      },
      periodic: plan.map(({ isSent, isMovable, ...period }) => ({ ...period, status: isSent ? '20' : '10', is_count: '1', can_postpone: isMovable })),
    },
  }
})

serveMember(orderApi.PostPone, ({ order_id = '', periodic }, call) => {
  const order = allOrders(call).find(({ id }) => id === order_id)
  const period = order && planOf(order)?.find(period => String(period.periodic) === periodic)
  // This one check also refuses an unknown order, an order without a plan and an unknown period.
  if (!period?.isMovable) return refuse('该期不可顺延')
  postponed.set(order_id, [...postponed.get(order_id) ?? [], period.periodic])
  return {}
})
