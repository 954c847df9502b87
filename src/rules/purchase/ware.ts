import type { Offer } from '../goods/offer'
import type { OfferedGoods } from '../goods/offerPrice'
import type { Sale } from './sale'
import type { Activities } from '@/api/records/activity'
import type { GoodsOption } from '@/api/records/goodsDetail'
import { offerIn } from '../goods/offer'
import { usualPrice } from '../goods/offerPrice'
import { dealOf } from './sale'

/** How far the buyer has come with choosing. */
export interface Settled {
  option?: GoodsOption
  /** The size of the group. */
  ladder?: string
}

/** What is bought: the goods as a whole, or the option that was chosen. */
export interface Ware {
  /** The activity at whose price it is bought. */
  offer?: Offer
  /** What it costs outside of activities. */
  price: string
  isMemberPrice: boolean
  original: string
  stock: number
}

/** An option as if it were a goods of its own. */
function asGoods({ price, original_price, stock }: GoodsOption): OfferedGoods {
  return { price, min_price: price, max_price: undefined, original_price, stock, has_option: false }
}

/** The activities as they are for an option. */
function ofOption({ activity }: GoodsOption, activities: Activities, deal: ReturnType<typeof dealOf>): Activities {
  const running = deal && activities[deal]
  const part = deal && activity[deal]
  return {
    ...activities,
    member_price: activity.member_price?.min_price,
    ...(running && part && { [deal]: {
      ...running,
      activity_price: undefined,
      goods_info: { ...running.goods_info, ...part },
      activity_stock: part.activity_stock,
      every_ladder_min_price: part.ladder_price,
    } }),
  }
}

export function wareOf(sale: Sale, option?: GoodsOption): Ware {
  const deal = dealOf(sale)
  const { data, activity, credit_shop } = sale.detail
  const goods = option ? asGoods(option) : data.goods
  const activities = option ? ofOption(option, activity, deal) : activity
  const offer = deal && offerIn(goods, activities, deal)
  const { member_price } = activities
  return {
    offer,
    price: member_price ?? usualPrice(goods),
    isMemberPrice: member_price !== undefined,
    original: goods.original_price,
    // What is left of an option is known already.
    stock: option ? option.stock : sale.creditGoods && credit_shop ? credit_shop.credit_shop_stock : offer?.stock ?? goods.stock,
  }
}
