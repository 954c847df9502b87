import type { Offer } from '@/rules/goods/offer'
import { dateUtils, formatDate } from '@/common/date'

const moment = (time: string) => formatDate(dateUtils.parse(time), 'M月d日 hh:mm')

/** The way from the deposit to the delivery; `reached` is true up to the step at which a buyer is now. */
export function presaleSteps({ activity, deposit, endsAt = 0 }: Offer, now: number) {
  const { pay_front_end_time, end_time, send_type, send_day, send_time } = activity
  return [
    { title: '付定金', time: `${moment(pay_front_end_time)}前`, reached: true },
    { title: '付尾款', time: `${moment(end_time)}前`, reached: now >= (deposit?.endsAt ?? 0) },
    { title: '发货', time: send_type === '1' ? `付款后${send_day}天` : moment(send_time), reached: now >= endsAt },
  ]
}
