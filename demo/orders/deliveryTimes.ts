/*
 * Offers the days and time spans for pickup and delivery, along with a fixed list of couriers.
 */
import { orderApi } from '@/api/orderApi'
import { serve } from '../server/serve'
import { hoursFromNow } from '../server/time'

const DAYS = 17
const spans = ['09:00-12:00', '12:00-15:00', '15:00-18:00', '18:00-21:00']

/** When orders can be picked up, and brought: today, as long as the time isn't over. */
export function timesNow() {
  const hour = Number(hoursFromNow(0).slice(11, 13))
  // The end hour decides: at 14:30 the span 12:00-15:00 is still open, as 15 > 14, while
  // 09:00-12:00 is closed.
  return { span_detail_status: spans.map(span => ({ span, status: true })), span_detail_status_now: spans.map(span => ({ span, status: Number(span.slice(6, 8)) > hour })) }
}

serve(orderApi.getDate, ({ page = '1', pagesize = '7' }) => {
  const days = Array.from({ length: DAYS }, (_, day) => ({ timestemp: hoursFromNow(24 * day).slice(0, 10) }))
  // Pages count from 1. With 7 a page, page 3 holds the last 3 days and page 4 is empty.
  return { date: days.slice((Number(page) - 1) * Number(pagesize), Number(page) * Number(pagesize)) }
})

serve(orderApi.getDeliveryTime, params => {
  const shops = params['sub-shop-id']
  // Several shop ids, split by commas, get an answer keyed by id; without ids the times stand
  // alone.
  return { data: shops ? Object.fromEntries(shops.split(',').map(id => [id, timesNow()])) : timesNow() }
})

serve(orderApi.getWarehouseInfo, () => ({
  data: [
    { printer_id: 1, dispatch_id: '11', express_company: 'shunfeng', express_company_text: '顺丰速运' },
    { printer_id: '1', dispatch_id: 12, express_company: 'zhongtong', express_company_text: '中通快递' },
  ],
}))
