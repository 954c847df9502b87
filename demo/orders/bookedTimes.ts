/*
 * Turns the appointment times in a request into entries with start, end and price, each looked up
 * among the times of the goods.
 */
import type { Product } from '../goods/goods'
import type { MallOption } from '../goods/options'
import type { Params } from '../server/params'
import { timesOf } from '../goods/appointments'
import { inside, recordsOf } from '../server/params'

/** The times that the buyer has chosen for an appointment; merchants keep theirs under their ids. */
export function bookedTimes(params: Params, goods: Pick<MallOption | Product, 'id' | 'price'>, store: string) {
  // One record with a date is enough to take the list as it is; otherwise it is looked up under
  // the store.
  const slots = recordsOf(params, 'appointment_info').some(({ date }) => date)
    ? recordsOf(params, 'appointment_info')
    : recordsOf(inside(params, 'appointment_info'), store)
  return slots.flatMap(({ date = '', appointment_id, total }) => {
    const time = timesOf(goods).find(({ id }) => id === appointment_id)
    // The price is that of the time found, not one from the request. An unknown id is dropped
    // without a refusal.
    return time ? [{ date, start_time: time.start, end_time: time.end, total: Number(total), unit_price: time.price }] : []
  })
}
