import type { CartLine } from '@/api/records/cartLine'
import { cartBounds } from '@/rules/cart/cartTotal'

/** The nearest number of a line that a buyer can have, and why it isn't the wanted one. */
export function totalWithin(wanted: number, line: Pick<CartLine, 'stock' | 'buy_limit' | 'single_min_buy' | 'single_max_buy'>) {
  const { most } = cartBounds(line)
  const isShort = line.buy_limit && line.single_max_buy > line.stock
  const refusal = isShort ? '库存不足' : `最多限购${most}件`
  return { total: Math.max(0, Math.min(wanted, most)), message: wanted > most ? refusal : '' }
}
