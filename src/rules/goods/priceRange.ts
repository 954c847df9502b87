import { formartOptPrice, money } from '@/common/price'
import { cut } from '@/common/text'

/** "10.00-12.00" when the options of a goods differ in price, else one price. */
export const priceRange = (lowest: string, highest = lowest) => formartOptPrice(`${lowest}-${highest}`)

/** What small cards have room for. */
export const lowest = (range: string) => cut(range, '-')[0]

/** The range over several prices. */
export function rangeOf(prices: string[]) {
  const ends = prices.toSorted((one, other) => Number(one) - Number(other))
  return priceRange(money(ends[0], { fixed2: true }), money(ends.at(-1), { fixed2: true }))
}
