import type { Sale } from './sale'
import type { Settled } from './ware'
import { whyNotForSale } from '../goods/cartTap'
import { buyBounds, whyNone } from './buyBounds'
import { deliveryOf, isDelivered, NO_DELIVERY } from './delivery'
import { choosesSize, dealOf } from './sale'

type Refusals = [isSo: boolean | undefined, reason: string][]

const firstOf = (refusals: Refusals) => refusals.find(([isSo]) => isSo)?.[1] ?? ''

/** Why a goods isn't sold to this buyer at all; empty when it is. Here, as below, the first reason counts. */
export function whyNotSold({ detail, creditGoods }: Pick<Sale, 'detail' | 'creditGoods'>, needsWarehouse: boolean) {
  const { data: { goods }, perm, plugin_account } = detail
  // Credits are no secret.
  return whyNotForSale({ perm_price: perm.price || Boolean(creditGoods), type: goods.type, plugin_account }) || firstOf([
    [needsWarehouse && goods.type === 0 && goods.dispatch_express && !goods.warehouse_id, '该商品暂不支持购买'],
  ])
}

/** What is missing before it can go into the cart or be ordered. */
export function whyNotSettled(sale: Sale, settled: Settled) {
  const { has_option, goods_unit } = sale.detail.data.goods
  return firstOf([
    [has_option && !settled.option, '请选择商品规格'],
    [choosesSize(sale) && !settled.ladder, '请选择拼团类型'],
  ]) || whyNone(buyBounds(sale, settled), goods_unit)
}

/** Why it can't be ordered now. */
export function whyNotOrdered(sale: Sale) {
  const { detail, team } = sale
  const deal = dealOf(sale)
  return firstOf([
    [(deal === 'groups' || deal === 'groupsRebate') && !team && detail.activity[deal]?.has_open, '您已有正在进行的拼团'],
    [!detail.perm.buy, '您暂时没有购买权限'],
    [isDelivered(detail.data.goods) && !deliveryOf(detail).length, NO_DELIVERY],
  ])
}
