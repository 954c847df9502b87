import type { Sale } from './sale'
import type { GoodsOption } from '@/api/records/goodsDetail'
import { dealOf, isOrigin } from './sale'

const MEDICINE = 9

/** The id by which orders and the cart know an option; the credit shop has ids of its own. */
export function orderedId({ creditGoods }: Sale, option?: GoodsOption) {
  return (creditGoods ? option?.activity.credit_shop?.id : option?.id) ?? '0'
}

/** The group that the order opens or joins. */
export function groupParams(sale: Sale, chosenSize?: string) {
  const { team: { ladder = chosenSize, ...team } = {} } = sale
  const deal = dealOf(sale)
  const is_join = sale.team ? '1' : '0'
  if (deal === 'groupsFission') return { is_join, ...team } as const
  if (deal === 'groups' || deal === 'groupsRebate') return { is_join, is_ladder: ladder ? '1' : '0', ladder, ...team } as const
}

/** What the order page is told in its address. */
export function orderQuery(sale: Sale, option_id: string, total: number): Record<string, string> {
  const { detail: { data: { goods } }, creditGoods } = sale
  return {
    goods_id: creditGoods ?? goods.id,
    option_id,
    total: String(total),
    type: String(goods.type),
    ...(creditGoods && { credit_good_type: '0', plugin: 'creditShop' }),
    ...(isOrigin(sale) && { is_origin: '1' }),
  }
}

/** Medicine needs a prescription first, a periodic purchase a plan. */
export function orderPath(sale: Sale) {
  const { type, form_data } = sale.detail.data.goods
  if (type === MEDICINE) return '/pagesGoods/medicine/index'
  return dealOf(sale) === 'periodicBuy' && !form_data.id ? '/pagesGoods/periodicBuy/index' : undefined
}
