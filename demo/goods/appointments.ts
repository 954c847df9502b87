/*
 * Offers the days and hours at which a goods can be booked, worked out from the date instead of
 * stored. One answer lists a page of days, the other takes a chosen day and pairs the slots from
 * timesOf with how many are already sold. Bookings leave no trace here, so the same day gives the
 * same answer again.
 */
import type { Product } from './goods'
import type { MallOption } from './options'
import { goodApi } from '@/api/goodApi'
import { refuse, serve } from '../server/serve'
import { hoursFromNow } from '../server/time'
import { optionsOf } from './options'

const PAGES = 5
const PAGE_SIZE = 7
const weekdays = ['周日', '周一', '周二', '周三', '周四', '周五', '周六']
const MONDAY = 1

const hours = [['08:30', '10:30'], ['10:30', '12:30'], ['13:00', '15:00'], ['15:00', '17:00'], ['17:00', '19:00'], ['19:00', '21:00'], ['21:00', '23:00']] as const

/** The evening costs more. */
export function timesOf({ id, price }: Pick<MallOption | Product, 'id' | 'price'>) {
  return hours.map(([start, end], place) => ({
    id: `${id}${place}`,
    start,
    end,
    price: (place < 4 ? price : price + 30).toFixed(2),
    // The masters' own hours.
    stock: place % 3 ? 5 : '2',
  }))
}

serve(goodApi.getAppointDate, ({ page = '1' }) => {
  // Page 1 starts at today, page 2 seven days on: (2 - 1) * 7.
  const first = (Number(page) - 1) * PAGE_SIZE
  const days = Array.from({ length: PAGE_SIZE }, (_, place) => hoursFromNow(24 * (first + place)).slice(0, 10))
  return {
    time: hoursFromNow(0),
    page: PAGES,
    date: days.map((timestemp, place) => ({ timestemp, date: timestemp.slice(5), text: ['今天', '明天'][first + place] ?? weekdays[new Date(timestemp).getDay()] })),
  }
})

/** On Mondays the shop is closed. Of the other days some times are taken. */
serve(goodApi.getAppointContent, ({ goods_id, option_id, time = '' }, { shop }) => {
  const product = shop.goods.find(({ id }) => id === goods_id)
  if (!product) return refuse('商品不存在')
  const day = new Date(time.slice(0, 10))
  const times = timesOf(optionsOf(product).find(({ id }) => id === option_id) ?? product)
  return {
    data: day.getDay() === MONDAY
      ? []
      : times.map((slot, place) => {
          // The remainder is at most the stock, so a slot is never oversold: on the 15th, place 1
          // has (15 + 2) % 6 = 5 of 5 sold, and place 0 has 15 % 3 = 0, which leaves the field
          // out.
          const sale = (day.getDate() + place * 2) % (Number(slot.stock) + 1)
          return { ...slot, ...(sale && { sale: String(sale) }) }
        }),
  }
})
