/*
 * Repeats an earlier order. buyMore first sends orders from activities to the page of their first
 * goods, then lets can_once_more choose between the cart, the wholesale page and a direct order.
 */
import type { PlacedOrder } from '@/api/records/placedOrder'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { auto, push } from '@/router/navigate'
import { withLoading } from '@/runtime/loading'
import { startOrder } from '../purchase/startOrder'

const VIRTUAL = 1
const CART_ACTIVITY = 15
const MORE = 1

const toGoods = (goods_id = '') => auto({ path: '/pagesGoods/detail/index', query: { goods_id } })

async function intoCart({ id: order_id }: PlacedOrder) {
  // The cart opens only once the server has accepted the goods.
  if (ok(await withLoading(orderApi.onceBuy({ order_id })))) await push('/pagesCart/index')
}

async function intoWholesale({ orderGoods }: PlacedOrder) {
  // The order's lines are sent side by side, and the page opens after all calls have resolved; a
  // rejected one keeps it from opening.
  await withLoading(Promise.all(orderGoods.map(({ goods_id, option_id, total }) =>
    goodApi.changeWholeNum({ goods_id, mode: MORE, change_data: JSON.stringify([{ option_id, total }]) }))))
  await push({ path: '/pagesWhole/index', query: { goodids: orderGoods.map(({ goods_id }) => goods_id).join() } })
}

async function straight({ orderGoods }: PlacedOrder) {
  // The direct way carries one line of goods, the last; an order without lines does nothing.
  const last = orderGoods.at(-1)
  if (!last) return
  const { goods_id, option_id, total, type } = last
  if (type === VIRTUAL) return toGoods(goods_id)
  await startOrder({ query: { goods_id, option_id, total: String(total), type: String(type), is_origin: '1' } })
}

/** By the server's number. */
const ways: Partial<Record<number, (order: PlacedOrder) => unknown>> = { 1: intoCart, 2: intoWholesale, 3: straight }

/** "再来一单". What was bought in an activity may have another price by now, which its page tells. */
export async function buyMore(order: PlacedOrder) {
  const { activity_type, can_once_more, orderGoods: [first] } = order
  if (activity_type && activity_type !== CART_ACTIVITY) return toGoods(first?.goods_id)
  // An order with CART_ACTIVITY goes on only by way 1, so 15 with can_once_more 3 does nothing.
  // Without an activity any listed way will do, and an unlisted number is passed over.
  if (!activity_type || can_once_more === 1) await ways[can_once_more]?.(order)
}
