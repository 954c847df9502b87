/*
 * Lets members comment on the goods in their orders of status 30, once for each id. All three
 * routes rest on uncommented, which leaves out what is in the member's set: the list shows one
 * order's goods, while the other two find a single one through waiting.
 */
import type { MemberCall } from '../server/call'
import type { MallOrder } from './orders'
import { orderApi } from '@/api/orderApi'
import { uploads } from '../media/uploads'
import { perMember } from '../members/members'
import { listOf } from '../server/params'
import { refuse, serveMember } from '../server/serve'
import { allOrders } from './lists'
import { goodsOf } from './rows'

const PAGE_SIZE = 10
const MOST = 500

/** Ids of what a member has said something of. */
const commented = perMember('commented goods', () => new Set<string>())

function uncommented(order: MallOrder, { member }: MemberCall) {
  return order.status === 30 && !order.commented ? goodsOf(order).filter(({ id }) => !commented(member).has(id)) : []
}

/** One of the member's goods that waits for a comment, and its order. */
function waiting(id: string | undefined, call: MemberCall) {
  // The request names no order, so all of the member's orders are searched, and the order found is
  // kept for submitComment to mark.
  return allOrders(call).flatMap(order => uncommented(order, call).map(goods => ({ order, goods }))).find(({ goods }) => goods.id === id)
}

serveMember(orderApi.getCommentList, ({ order_id, page = 1 }, call) => {
  const list = allOrders(call).filter(({ id }) => id === order_id).flatMap(order => uncommented(order, call))
  return { list: list.slice((Number(page) - 1) * PAGE_SIZE, Number(page) * PAGE_SIZE), total: list.length }
})

serveMember(orderApi.getCommentGoods, ({ order_goods_id }, call) => {
  const found = waiting(order_goods_id, call)
  return found ? { goods: found.goods } : refuse('该商品已评价')
})

serveMember(orderApi.submitComment, (params, call) => {
  const { order_goods_id, level, content = '' } = params
  const found = waiting(order_goods_id, call)
  if (!found) return refuse('该商品已评价')
  // The level is a single digit from 1 to 5. All checks come before the first change, so a refused
  // comment leaves no trace.
  if (!/^[1-5]$/.test(level ?? '') || !content || content.length > MOST) return refuse('评价内容有误')
  if (listOf(params, 'images').some(path => !uploads.has(path))) return refuse('图片不存在')
  commented(call.member).add(found.goods.id)
  // Has to follow the add, as uncommented reads the same set: with nothing left, the length 0
  // turns into true.
  found.order.commented = !uncommented(found.order, call).length
  return {}
})
