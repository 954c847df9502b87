/*
 * Finds out whether the chosen lines of a cart have a kind of delivery in common. checkSelected
 * works on two views of one cart: the priced lines, which it filters, checks for stock and sorts
 * by delivery, and the plain cart lines, whose selection it may narrow. The handler at the end
 * gives it both views for the same quick_id.
 */
import type { MemberCall } from '../server/call'
import type { Params } from '../server/params'
import type { CartLine } from './cart'
import type { PricedLine } from './cartPrices'
import { orderApi } from '@/api/orderApi'
import { detailInfo } from '@/api/records/goodsDetail'
import { record } from '@/common/read'
import { deliveryKinds, deliveryOf } from '@/rules/purchase/delivery'
import { listOf } from '../server/params'
import { refuse, serveMember } from '../server/serve'
import { cartOf } from './cart'
import { sentLine } from './cartLines'
import { linesFor } from './cartList'
import { costOf, countOf } from './cartPrices'
import { detailFor } from './goodsDetail'

const kinds = Object.values(deliveryKinds)

/** Whether what a buyer wants to order of a cart can be sent together; otherwise what each kind of delivery can take. */
export function checkSelected(cart: CartLine[], all: PricedLine[], params: Params, call: MemberCall) {
  const ids = listOf(params, 'goods_id')
  // With a quick_id the selection doesn't count, only the ids do.
  const lines = all.filter(({ goods_id, selected }) => ids.includes(goods_id) && (selected || params.quick_id))
  // The stock of the option goes before that of the product. Lines without a product end here,
  // which the assertion below relies on.
  if (!lines.length || lines.some(({ product, option, total }) => !product || (option ?? product).stock < total)) return refuse('商品信息变更')

  const sendable = lines.map(line => ({ line, by: deliveryOf(record(detailInfo)(detailFor(line.product!, call))) }))
  // If one line can go by kinds a and b and another only by b, b is left.
  const common = kinds.filter(kind => sendable.every(({ by }) => by.includes(kind)))
  if (common.length) {
    // Of a cart that is split, the other parcels wait.
    if (params.is_pop) cart.forEach(line => line.selected &&= ids.includes(line.goods_id))
    return { is_success: 1, dispatch_type: common }
  }
  // A line that can go by two kinds stands in both parcels, so their totals may add up to more
  // than the order.
  const parcels = kinds.map(kind => ({ kind, lines: sendable.filter(({ by }) => by.includes(kind)).map(({ line }) => line) }))
  return {
    is_success: 0,
    count_info: Object.fromEntries(parcels.map(({ kind, lines }) => [kind, { total: countOf(lines), total_price: costOf(lines).toFixed(2) }])),
    goods_data: Object.fromEntries(parcels.map(({ kind, lines }) => [kind, lines.map(sentLine)])),
  }
}

serveMember(orderApi.preOrderCreate, (params, call) => {
  const { quick_id = '' } = params
  return checkSelected(cartOf(call.member).filter(line => line.quick_id === quick_id), linesFor(call, quick_id), params, call)
})
