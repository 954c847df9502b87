import type { PlacedOrder } from '@/api/records/placedOrder'
import type { OrderFacts } from '@/rules/order/orderFacts'
import { dateUtils, formatDate } from '@/common/date'
import { LOCAL_LIFE, PRESALE } from '@/rules/order/orderFacts'

const FOR_EVER = '长期有效'
const VISITS = 5
const RESERVATION = 25

/** What the card calls the amount, and how much that is: a presale is paid in steps. */
export function dueOf({ status, activity_type, presell_data, pay_price }: PlacedOrder) {
  if (status !== 0 || activity_type !== PRESALE || !presell_data) return { text: '总金额', price: pay_price }
  return presell_data.status === 0
    ? { text: '待支付预售款', price: presell_data.front_price }
    : { text: '待支付尾款', price: presell_data.final_price }
}

const dayOf = (time: string) => time ? formatDate(dateUtils.parse(time)) || time : FOR_EVER

/** When what was bought can be used. */
export function validityOf({ status, activity_type, goods_type, form_data, usable, use_start_time, use_end_time, orderGoods: [first] }: PlacedOrder) {
  if (goods_type === RESERVATION && form_data) return form_data.date
  const type = first?.type ?? 0
  // In an activity it counts once all of it was sent.
  if ([VISITS, 20].includes(type) && usable.from && usable.until && status > (activity_type ? 11 : 10)) return `${dayOf(usable.from)}至${dayOf(usable.until)}`
  if (LOCAL_LIFE.includes(type) && status > 10) return use_start_time ? `${dayOf(use_start_time)}至${dayOf(use_end_time)}` : FOR_EVER
}

/** What happens when the countdown ends: "3分05秒后订单关闭". */
export function countText({ presale }: OrderFacts) {
  if (presale?.opens) return '后开始支付尾款'
  return presale?.ends ? '后活动结束' : '后订单关闭'
}
