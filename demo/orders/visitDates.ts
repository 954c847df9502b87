/*
 * Lets a buyer ask for another date for a visit: it lists the dates on offer, notes the wish and
 * tells of it later. The list and the check both use offered, so a date must come back without
 * leading zeros.
 */
import { orderApi } from '@/api/orderApi'
import { formatDate } from '@/common/date'
import { refuse, serveMember } from '../server/serve'
import { kept } from '../server/state'
import { allOrders } from './lists'

const DAYS = 40
const DAY = 86400000

/** The dates to which buyers want to move their visits, by the order's id. */
const wanted = kept('wanted dates', () => new Map<string, string>())

const later = (days: number) => new Date(Date.now() + days * DAY)

/** "2027-1-3": without leading zeros. */
const offered = () => Array.from({ length: DAYS }, (_, place) => formatDate(later(place + 2), 'y-M-d'))

/**
 * Dates with the same part share a key and its list: 2027-1-3, 2027-1-4 and 2027-2-1 at level 1
 * give two dates under "1" and one under "2".
 */
const groupBy = (dates: string[][], level: number) => Object.fromEntries(dates.map(date => [date[level]!, dates.filter(other => other[level] === date[level])]))

serveMember(orderApi.getApplyTimeList, () => {
  const years = groupBy(offered().map(date => date.split('-')), 0)
  return {
    list: Object.entries(years).map(([year, dates = []]) => ({
      year,
      month: Object.entries(groupBy(dates, 1)).map(([mouth, dates = []]) => ({ mouth: Number(mouth), day: dates.map(([,, day]) => Number(day)) })),
    })),
  }
})

serveMember(orderApi.changeApplyTime, ({ id = '', date = '' }, call) => {
  if (!allOrders(call).some(order => order.id === id && order.status === 20)) return refuse('订单状态已变更')
  if (!offered().includes(date)) return refuse('该日期不可预约')
  // A later wish for the same order replaces the earlier one.
  wanted.set(id, date)
  return {}
})

/** The shop takes its time to look at it. */
serveMember(orderApi.getAppyTimeInfo, ({ id = '' }) => {
  const re_date = wanted.get(id)
  return { is_can_change: re_date ? 0 : '1', is_apply: re_date ? 1 : 0, date: formatDate(later(1)), re_date }
})
