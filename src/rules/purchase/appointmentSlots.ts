import type { BuyBounds } from './buyBounds'
import type { BookableTime } from '@/api/records/appointment'
import type { DetailGoods } from '@/api/records/goodsDetail'
import { dateUtils } from '@/common/date'

/** A time of one day, "2024-06-12". */
export interface Slot extends BookableTime {
  timestemp: string
}
export interface ChosenSlot extends Slot {
  total: number
}

/** What starts no later than this can't be booked any more. */
export function bookableAfter(serverTime: string, rules?: DetailGoods['appointment']) {
  const unit = dateUtils.UNITS[rules?.interval_time_company === '1' ? '分钟' : '天']
  const lead = rules?.interval_time_type === '1' ? rules.interval_time_detail * unit : 0
  return dateUtils.parse(serverTime).getTime() + lead
}

export const startOf = ({ timestemp, start }: Slot) => dateUtils.parse(`${timestemp} ${start}`).getTime()

export const isSameSlot = (one: Slot, other: Slot) => one.timestemp === other.timestemp && one.id === other.id

/** Chooses a time, or lets go of it. Most goods take one time only. */
export function toggleSlot(chosen: ChosenSlot[], slot: Slot, takesSeveral: boolean): ChosenSlot[] {
  const others = chosen.filter(other => !isSameSlot(other, slot))
  if (others.length < chosen.length) return others
  return [...takesSeveral ? others : [], { ...slot, total: 1 }]
}

/** Why so many can't be booked in one order. */
export function whyNotBooked(total: number, { least, most, limit }: BuyBounds, unit: string) {
  if (total > most) return `${limit}${most}${unit}`
  return total < least ? `起购${least}${unit}` : ''
}
