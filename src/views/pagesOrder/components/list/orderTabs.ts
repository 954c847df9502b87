import { orderApi } from '@/api/orderApi'

/** The lists of orders, by the name that stands in the page's address. Closed orders have no tab. */
export const orderListTab = {
  all: { text: '全部', load: orderApi.allOrderList },
  pay: { text: '待付款', load: orderApi.payOrderList },
  send: { text: '待发货', load: orderApi.sendOrderList },
  pick: { text: '待收货', load: orderApi.pickOrderList },
  finish: { text: '已完成', load: orderApi.finishOrderList },
  delete: { text: '', load: orderApi.deleteOrderList },
}
export type OrderTab = keyof typeof orderListTab

export const isTab = (name: string): name is OrderTab => Object.keys(orderListTab).includes(name)

export const tabList = Object.entries(orderListTab).flatMap(([type, { text }]) => text ? [{ type, text }] : [])
