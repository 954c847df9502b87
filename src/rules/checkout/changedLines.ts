import type { OrderLine } from './pendingOrder'
import type { OrderedGoods, OrderShop } from '@/api/records/checkout'

/** What is ordered, in new numbers. A trade-in is counted with its goods, and not sent with them; it is the first to go. */
export function changedLines(shops: OrderShop[], totalOf: (line: OrderedGoods) => number): OrderLine[] {
  return shops.flatMap(({ goods_info }) => goods_info).map(line => {
    const { goods_id, option_id, exchange_goods_total } = line
    const total = totalOf(line)
    if (!exchange_goods_total) return { goods_id, option_id, total }
    return total < line.total ? { goods_id, option_id, total, deleted_exchange_goods: 1 } : { goods_id, option_id, total: total - 1 }
  })
}
