import type { Reads } from '@/common/read'
import { amount, maybe, number, record, shaped, text } from '@/common/read'

export const bookableDay = record({
  /** "06-12" */
  date: text,
  /** "今天", "周三" */
  text,
  /** "2024-06-12" */
  timestemp: text,
})
export interface BookableDay extends Reads<typeof bookableDay> {}

/** Of one day: from `start` to `end`, "09:00". */
export const bookableTime = shaped(
  record({ id: text, start: text, end: text, price: maybe(amount), stock: number, sale: number }),
  ({ sale, ...time }) => ({ ...time, stock_now: time.stock - sale }),
)
export interface BookableTime extends Reads<typeof bookableTime> {}

/** A time that was booked with an order. Once it is placed, the server has another name for its day. */
export const bookedTime = shaped(
  record({ date: text, appointment_date: text, start_time: text, end_time: text, total: number, unit_price: amount }),
  ({ appointment_date, ...time }) => ({ ...time, date: time.date || appointment_date }),
)
export interface BookedTime extends Reads<typeof bookedTime> {}
