import { formartOptPrice } from '@/common/price'
import { cut } from '@/common/text'

/** "10.00-12.00" when the options of a goods differ in price, else one price. */
export const priceRange = (lowest: string, highest = lowest) => formartOptPrice(`${lowest}-${highest}`)

/** What small cards have room for. */
export const lowest = (range: string) => cut(range, '-')[0]
