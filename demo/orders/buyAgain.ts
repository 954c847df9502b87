import { orderApi } from '@/api/orderApi'
import { cartOf, changeLine } from '../goods/cart'
import { refuse, serveMember } from '../server/serve'
import { orderOf } from './orders'

const MORE = '1'

/** All of an order lies in the cart again, or none of it. */
serveMember(orderApi.onceBuy, ({ order_id }, call) => {
  const order = orderOf(call.member, order_id)
  if (!order) return refuse('订单不存在')
  const lines = structuredClone(cartOf(call.member))
  const reason = order.lines.map(({ goods_id, ...wanted }) => changeLine(lines, call, { goods_id, mode: MORE }, wanted)).find(Boolean)
  if (reason) return refuse(reason)
  cartOf(call.member).splice(0, Infinity, ...lines)
  return {}
})
