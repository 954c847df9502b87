import type { Sale } from './sale'
import type { Settled } from './ware'
import { wareOf } from './ware'

/** How many of a goods a buyer may have in one order. */
export interface BuyBounds {
  stock: number
  least: number
  /** Infinity without a limit. */
  most: number
  /** What the limit is called, and what is said once it is used up. */
  limit: '限购' | '单次最多限购'
  usedUp: string
}

const none = Infinity

/** The limits of the activity, of the credit shop or of the goods itself. */
export function buyBounds(sale: Sale, { option }: Settled): BuyBounds {
  const { offer, stock } = wareOf(sale, option)
  const { data: { goods: { ext_field }, buy_num }, credit_shop } = sale.detail
  const { buy_limit, max_buy, single_min_buy, single_max_buy } = ext_field

  if (sale.creditGoods) {
    const limited = credit_shop && credit_shop.goods_limit_type !== '0'
    return { stock, least: 1, most: limited ? credit_shop.goods_limit_num - buy_num : none, limit: '限购', usedUp: '已达到最多购买个数' }
  }
  if (offer && (offer.kind !== 'presell' || offer.activity.buy_limit))
    return { stock, least: offer.activity.single_min_buy || 1, most: offer.limit ?? none, limit: '限购', usedUp: '购买超过限制' }

  // The shop leaves out the bounds that it doesn't want.
  const most = buy_limit ? Math.min((max_buy || none) - buy_num, single_max_buy || none) : none
  return { stock, least: (buy_limit && single_min_buy) || 1, most, limit: '单次最多限购', usedUp: '已达到最多限购个数' }
}

const within = (wanted: number, { stock, least, most }: BuyBounds) => Math.max(least, Math.min(wanted, most, stock))

/** Why a buyer can't have any; empty when they can. */
export function whyNone({ stock, least, most, usedUp }: BuyBounds, unit: string) {
  if (most <= 0) return usedUp
  if (stock <= 0) return '商品已售罄'
  if (stock < least) return '库存不足'
  return most < least ? `起购${least}${unit}` : ''
}

/** The nearest number that a buyer may have, and why it isn't the wanted one. */
export function nearestTotal(wanted: number, bounds: BuyBounds, unit: string) {
  const { stock, least, most, limit, usedUp } = bounds
  function message() {
    if (most <= 0) return usedUp
    if (wanted > Math.min(most, stock)) return most > stock ? '库存不足' : `${limit}${most}${unit}`
    if (wanted >= least) return ''
    return wanted < 1 ? `至少购买${least}${unit}` : '不能再少啦'
  }
  return { total: within(wanted, bounds), message: message() }
}
