import type { CartShop } from '@/api/records/cart'

/** What the buyer chose of some shops, trade-ins after the other lines of their group. */
export function linesOf<Line>(...shops: CartShop<Line>[]) {
  return shops.flatMap(({ groups }) => groups).flatMap(({ lines, tradeIns }) => [...lines, ...tradeIns])
}
