/*
 * Shows the parcels of an order and the way each has gone. Parcels are not stored but derived from
 * the order on each request, either from its goods or from its delivery plan. The tracking handler
 * derives them again to check that the parcel belongs to the order.
 */
import type { MallOrder } from './orders'
import { orderApi } from '@/api/orderApi'
import { config } from '@/settings'
import { refuse, serveMember } from '../server/serve'
import { hoursFromNow } from '../server/time'
import { planOf } from './deliveryPlan'
import { allOrders } from './lists'
import { goodsOf } from './rows'

/** Each goods travels alone, and so does each delivery of a periodic purchase. */
function parcelsOf(order: MallOrder) {
  const [first, ...others] = goodsOf(order)
  const deliveries = planOf(order)?.filter(({ isSent }) => isSent)
  // A parcel takes the number of its delivery as id and shows the first goods. A plan with nothing
  // sent yet is an empty list, which still counts as a plan, so the order has no parcels.
  if (deliveries) return deliveries.map(({ periodic }) => ({ id: periodic, goods_count: 1, goods_list: [first!], periodic_info: { periodic } }))
  // Goods without a package id are left out.
  return [first!, ...others].filter(({ package_id }) => package_id).map(goods => ({ id: goods.package_id, goods_count: 1, goods_list: [goods], periodic_info: [] }))
}

serveMember(orderApi.getPackageList, ({ order_id }, call) => {
  const order = allOrders(call).find(({ id }) => id === order_id)
  return order ? { list: parcelsOf(order) } : refuse('订单不存在')
})

/** Hours ago, and what happened. */
const way: [number, string][] = [
  [2, '快件正在派送中，快递员 陈师傅 13800000077，如有疑问请联系站点 0571-88000000'],
  [7, '快件到达【杭州西湖文三路营业点】'],
  [19, '快件离开【杭州转运中心】，发往【杭州西湖文三路营业点】'],
  [30, '商家已发货，包裹正在等待揽收'],
]

serveMember(orderApi.getPackage, ({ order_id, package_id }, call) => {
  const order = allOrders(call).find(({ id }) => id === order_id)
  // Ids of periodic parcels are numbers while the request sends text, hence the conversion.
  if (!order || !parcelsOf(order).some(({ id }) => String(id) === package_id)) return refuse('包裹不存在')
  const { province, city, area, address } = order.address ?? {}
  // The tracking number drops the SN of the order number and adds the parcel: SN20270500188 with
  // parcel 2 becomes SF202705001882.
  return {
    data: {
      express_name: '顺丰速运',
      express_sn: `SF${order.order_no.slice(2)}${package_id}`,
      address: [province, city, area, address].join(''),
      express: {
        data: way.map(([hours, step]) => {
          // Steps are counted back from now, so the parcel always seems to be on its way.
          // 2027-01-05 09:30:00 is shown as 01-05 and 09:30.
          const [day = '', time = ''] = hoursFromNow(-hours).split(' ')
          return { short_date: day.slice(5), time: time.slice(0, 5), step }
        }),
      },
    },
  }
})

// Only orders with dispatch type 30 have a courier to show.
serveMember(orderApi.queryOrderStatus, ({ order_id }, { shop, ...call }) =>
  allOrders(call).some(({ id, dispatch_type }) => id === order_id && dispatch_type === '30')
    ? { url: `${shop.settings.shop_domain}${config.wap_dist_url}order/courier.png` }
    : refuse('该订单没有配送信息'))
