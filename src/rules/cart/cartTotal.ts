import type { CartLine } from '@/api/records/cartLine'
import type { WholesaleLine } from '@/api/records/wholesaleList'

interface Bounds {
  least: number
  most: number
  /** So many are bought at once. */
  lot?: number
  /** What is said of a number that was typed. */
  tooMany?: string
  tooFew?: string
}

/** How few and how many of a line an order may have. */
export function cartBounds({ buy_limit, single_min_buy, single_max_buy, stock }: Pick<CartLine, 'buy_limit' | 'single_min_buy' | 'single_max_buy' | 'stock'>): Bounds {
  return {
    least: (buy_limit && single_min_buy) || 1,
    most: Math.min((buy_limit && single_max_buy) || Infinity, stock),
  }
}

/** The same of wholesale goods, which are sold in whole lots. */
export function lotBounds({ wholesale_one_lot: lot }: Pick<WholesaleLine, 'wholesale_one_lot'>, { stock }: Pick<CartLine, 'stock'>) {
  return { least: lot, most: Math.max(lot, Math.floor(stock / lot) * lot), lot }
}

/** The nearest number that a line may have, and why it isn't the wanted one. */
export function nearestTotal(wanted: number, { least, most, lot = 1, tooMany = '库存不足', tooFew = '' }: Bounds, isTyped: boolean) {
  if (wanted > most) return { total: most, message: isTyped ? tooMany : '不能增加了' }
  if (wanted < least) return { total: least, message: isTyped ? tooFew : '不能减少了' }
  return { total: Math.ceil(wanted / lot) * lot, message: '' }
}

/** A new number as the server wants to hear it: a step adds one lot or takes one away, others are set. */
export function changeOfTotal(before: number, after: number, lot = 1) {
  return Math.abs(after - before) === lot ? { mode: Number(after > before), total: lot } : { mode: 2, total: after }
}
