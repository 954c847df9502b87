import type { Sale } from './sale'
import type { GoodsOption } from '@/api/records/goodsDetail'
import { money } from '@/common/price'
import { priceRange, rangeOf } from '../goods/priceRange'

const spread = (prices: string[]) => prices.length ? rangeOf(prices) : undefined

function optionByTime({ appointment, activity, ...option }: GoodsOption): GoodsOption {
  const forMembers = spread(appointment.flatMap(time => time.activity.member_price?.min_price ?? []))
  return {
    ...option,
    appointment,
    price: spread(appointment.map(({ price }) => price)) ?? option.price,
    // It depends on the day.
    stock: Infinity,
    activity: { ...activity, member_price: forMembers ? { min_price: forMembers } : undefined },
  }
}

/** An appointment costs what its times cost, from the cheapest to the dearest; each has a stock of its own. */
export function pricedByTime<Appointment extends Sale>(sale: Appointment): Appointment {
  const { detail: { data, activity, ...detail }, options: { spec, options } } = sale
  const { goods } = data
  const price = goods.max_price ? priceRange(goods.min_price, goods.max_price) : goods.price
  const forMembers = spread(Object.values(activity.time_list).flatMap(time => time?.min_price ?? []))
  return {
    ...sale,
    detail: {
      ...detail,
      data: { ...data, goods: { ...goods, price, ext_field: { ...goods.ext_field, show_stock: false } } },
      activity: { ...activity, member_price: activity.member_price && (forMembers ?? activity.member_price) },
    },
    options: { spec, options: Object.fromEntries(Object.entries(options).map(([key, option]) => [key, option && optionByTime(option)])) },
  }
}

/** What this member pays at a time, if that is a price of their own. */
export function memberPriceAt({ detail: { activity, data: { goods } }, options }: Sale, id: string) {
  const times = Object.values(options.options).flatMap(option => option?.appointment ?? [])
  const own = goods.has_option ? times.find(time => time.id === id)?.activity.member_price : activity.time_list[id]
  return own && money(own.min_price, { fixed2: true })
}
