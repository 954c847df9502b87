import { detailInfo } from '@/api/records/goodsDetail'
import { record } from '@/common/read'
import { activities } from './activities'
import { special } from './specialGoods'

const toldTo = (id: string) => record(detailInfo)(special[id]).activity

/** So much off from a certain sum on. */
export const reduction = activities.find(({ kind }) => kind === 'fullReduce')!
/** Any few of some goods for one price. */
export const bundle = toldTo('505').packagePrice!
/** Who buys enough of one goods gets others cheaply. */
export const exchange = { ...toldTo('506').fullExchange!, of: '506', most: 2 }

/** What a goods costs as a trade-in; nothing when it is none, or isn't asked for as one. */
export function tradeInPrice(goodsId: string, exchangeId?: string) {
  return exchangeId === exchange.id ? exchange.goods.find(({ goods_id }) => goods_id === goodsId)?.activity_price : undefined
}
