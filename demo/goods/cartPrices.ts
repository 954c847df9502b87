import type { Shop } from '../shop/shop'
import type { CartLine } from './cart'
import type { Product } from './goods'
import type { MallOption } from './options'
import { activities, benefits } from './activities'
import { exchange } from './bundles'
import { optionsOf } from './options'
import { ownPrices } from './runningActivities'

/** A line as the shop sees it now. */
export interface PricedLine extends CartLine {
  /** Nothing when the shop no longer sells it. */
  product?: Product
  /** Nothing when there is none, or when it is gone. */
  option?: MallOption
  price: number
  /** The name of the activity that makes the price. */
  deal?: 'seckill'
}

/** Some goods are cheaper for members, and only they have a cart. */
function memberPrice({ id, price }: Product, option?: MallOption) {
  const lower = benefits[id]?.member_price
  return option ? lower ? Number((option.price * 0.95).toFixed(2)) : option.price : Number(lower ?? price)
}

function priceOf(product: Product, { option_id, exchange_id }: CartLine): Pick<PricedLine, 'price' | 'deal'> {
  if (exchange_id) return { price: Number(exchange.goods.find(({ goods_id }) => goods_id === product.id)?.activity_price) }
  const deal = activities.find(({ kind, prices, from, to }) => kind === 'seckill' && product.id in prices && from <= 0 && to > 0)
  const option = optionsOf(product).find(({ id }) => id === option_id)
  if (!deal) return { price: memberPrice(product, option) }
  return { price: Number(ownPrices(deal, product).find(own => own.option.id === option_id)?.price ?? deal.prices[product.id]), deal: 'seckill' }
}

export function priced(lines: CartLine[], { goods }: Shop): PricedLine[] {
  return lines.map(line => {
    const product = goods.find(({ id, isOff }) => id === line.goods_id && !isOff)
    if (!product) return { ...line, price: 0 }
    return { ...line, product, option: optionsOf(product).find(({ id }) => id === line.option_id), ...priceOf(product, line) }
  })
}

export const countOf = (lines: { total: number }[]) => lines.reduce((sum, { total }) => sum + total, 0)
export const costOf = (lines: Pick<PricedLine, 'price' | 'total'>[]) => lines.reduce((sum, { price, total }) => sum + price * total, 0)
