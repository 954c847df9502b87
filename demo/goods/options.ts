import type { Product } from './goods'

/** One thing that can be put into the cart. */
export interface MallOption {
  id: string
  /** What was chosen for it, one of each level. */
  items: { id: string, title: string }[]
  price: number
  stock: number
}

/** The first level has the higher ids, so a key's order is not that of the levels. */
function itemsOf({ id, options, colours = [] }: Product) {
  return {
    first: options.map(({ title, price }, place) => ({ id: `${id}${place}`, title, price })),
    second: colours.map((title, place) => ({ id: String(9 + place), title })),
  }
}

export function levelsOf(product: Product) {
  const { first, second } = itemsOf(product)
  const level = (title: string, items: { id: string, title: string }[], thumb: string) =>
    items.length ? [{ title, items: items.map(({ id, title }) => ({ id, title, thumb })) }] : []
  return [...level('规格', first, `goods/${product.picture}.png`), ...level('颜色', second, '')]
}

/** The last one of a goods with two levels is sold out. */
export function optionsOf(product: Product): MallOption[] {
  const { first, second } = itemsOf(product)
  const combined = first.flatMap(({ price, ...item }) => second.length ? second.map(colour => ({ price, items: [item, colour] })) : [{ price, items: [item] }])
  return combined.map((option, place) => ({
    id: `${product.id}00${place + 1}`,
    stock: second.length && place === combined.length - 1 ? 0 : Math.ceil(product.stock / combined.length),
    ...option,
  }))
}

/** The server's name for a choice. */
export const keyOf = ({ items }: MallOption) => items.map(({ id }) => id).sort((one, other) => Number(one) - Number(other)).join(',')
