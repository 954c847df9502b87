import type { Sale } from './sale'
import type { GoodsOption, OptionsInfo } from '@/api/records/goodsDetail'
import { dealOf } from './sale'

/** The ids of the chosen items, one for each level; an empty text where none is chosen. */
export type Chosen = string[]

type Options = OptionsInfo['options']

/** The server's name for a combination of items. */
const optionKey = (items: string[]) => items.toSorted((one, other) => Number(one) - Number(other)).join(',')

export const optionOf = (options: Options, choose: Chosen) => options[optionKey(choose)]

/** How many of an option can be had on these terms. */
function stockOf({ id, stock, activity }: GoodsOption, sale: Sale) {
  const { detail, packagePriceOptions, creditGoods } = sale
  const deal = dealOf(sale)
  if (packagePriceOptions && !packagePriceOptions.includes(id)) return 0
  if (creditGoods) return Math.min(stock, activity.credit_shop?.credit_shop_stock ?? 0)
  if (!deal) return stock
  if (!detail.activity[deal]?.goods_info.options.includes(id)) return 0
  const { activity_stock = 0, presell_stock = 0 } = activity[deal] ?? {}
  return deal === 'workDiscount' ? stock : Math.min(stock, deal === 'presell' ? presell_stock : activity_stock)
}

/** The options with what is left of them on these terms. */
export function optionsFor(sale: Sale): Options {
  return Object.fromEntries(Object.entries(sale.options.options).map(([key, option]) => [key, option && { ...option, stock: stockOf(option, sale) }]))
}

/** The items that can't be chosen: with what is chosen on the other levels, nothing is left of them. */
export function disabledItems({ spec }: Pick<OptionsInfo, 'spec'>, options: Options, choose: Chosen): string[] {
  return spec.flatMap(({ items }, level) => {
    const isSettled = spec.every((_, other) => other === level || choose[other])
    return isSettled ? items.map(({ id }) => id).filter(id => !optionOf(options, spec.map((_, other) => other === level ? id : choose[other]!))?.stock) : []
  })
}

/** Where a level has one item there is nothing to choose. */
export function firstChoice({ spec }: Pick<OptionsInfo, 'spec'>, options: Options): Chosen {
  return spec.reduce<Chosen>((choose, { items: [item, ...others] }, level) => {
    const isGiven = item && !others.length && !disabledItems({ spec }, options, choose).includes(item.id)
    return choose.with(level, isGiven ? item.id : '')
  }, spec.map(() => ''))
}
