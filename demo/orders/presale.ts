import type { MallOrder } from './orders'
import { hoursFromNow } from '../server/time'
import { depositOf } from './deal'

const HOUR = 3600000
/** The rest can be paid a minute after the deposit, and for two days. */
const [OPENS, ENDS] = [1 / 60, 48]

const hoursTo = (time: number) => (time - Date.now()) / HOUR
const opensIn = ({ deposited = Date.now() }: MallOrder) => hoursTo(deposited) + OPENS
const restOf = ({ lines, goods, freight, off }: MallOrder) => goods + freight - depositOf(lines) - Object.values(off).reduce((sum, value) => sum + value, 0)

export const awaitsDeposit = ({ lines, deposited }: MallOrder) => depositOf(lines) > 0 && !deposited
export const isTooEarly = (order: MallOrder) => Boolean(order.deposited) && opensIn(order) > 0

/** From now on the buyer owes the rest. */
export const takeDeposit = (order: MallOrder) => Object.assign(order, { deposited: Date.now(), pay: restOf(order) })

/** What a presale with a deposit tells of itself. */
export function presaleOf(order: MallOrder) {
  const { lines, deposited } = order
  const deposit = depositOf(lines)
  if (!deposit) return {}
  const counts = lines.reduce((sum, line) => sum + (line.deposit?.counts ?? 0) * line.total, 0)
  return {
    presell_data: { type: 0, status: Number(Boolean(deposited)), front_price: deposit.toFixed(2), final_price: restOf(order).toFixed(2) },
    extra_discount_rules_package: [{
      presell: { presell_type: '0', actual_deduct: counts.toFixed(2), pay_final_start_time: hoursFromNow(opensIn(order)), end_time: hoursFromNow(opensIn(order) + ENDS) },
    }],
  }
}
