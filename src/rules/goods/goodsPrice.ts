import type { ActivityView } from './activityView'
import type { DetailInfo } from '@/api/records/goodsDetail'
import { priceRange } from './priceRange'

const APPOINTMENT = 3

/** Members pay by the time for which they book. */
function priceByTime({ activity: { member_price, time_list } }: DetailInfo) {
  const prices = member_price ? Object.values(time_list).flatMap(time => time ? Number(time.min_price) : []) : []
  return prices.length ? priceRange(Math.min(...prices).toFixed(2), Math.max(...prices).toFixed(2)) : undefined
}

/** What the goods page shows as the price outside of activities: "10.00", or "10.00-12.00". */
export function goodsPrice(detail: DetailInfo, { price }: Pick<ActivityView, 'price'>) {
  const { has_option, type, min_price, max_price } = detail.data.goods
  if (detail.activity.member_card_free_goods.free_goods_code) return '0'
  if (type !== APPOINTMENT || has_option) return price
  return priceByTime(detail) ?? (Number(min_price) && max_price ? priceRange(min_price, max_price) : price)
}
