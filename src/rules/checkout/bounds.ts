import type { Allowance } from '@/api/records/allowance'
import type { ConfirmedOrder, OrderedGoods } from '@/api/records/checkout'
import { cartBounds, nearestTotal as nearestOfGoods } from '../cart/cartTotal'
import { nearestTotal as nearestInActivity } from '../purchase/buyBounds'

const PRESALE = 1

/** What the activity allows from which the order comes, by its number. */
const allowances: Partial<Record<number, (order: ConfirmedOrder) => Allowance | undefined>> = {
  [PRESALE]: ({ activity_return_data }) => activity_return_data.presell,
  2: ({ extra_discount_rules_package }) => extra_discount_rules_package.seckill,
  3: ({ activity_return_data }) => activity_return_data.groups,
  4: ({ activity_return_data: { groupsRebate, groups_rebate } }) => groupsRebate ?? groups_rebate,
  5: ({ activity_return_data }) => activity_return_data.credit_shop,
}

export interface TotalBounds {
  least: number
  most: number
  /** What the buyer is told beforehand. */
  limit?: number
  /** The nearest number that the order may have, and why it isn't the wanted one. */
  nearest: (wanted: number, isTyped: boolean) => { total: number, message: string }
}

function ofActivity({ stock = Infinity, stocks, least, most }: Allowance, line: OrderedGoods, isPresale: boolean): TotalBounds {
  const own = stocks?.[line.option_id] ?? stock
  const bounds = {
    // A presale sells what the shop doesn't have yet.
    stock: isPresale ? own : Math.min(own, line.stock),
    least: least || 1,
    most: most ?? Infinity,
    limit: '限购',
    usedUp: '购买超过限制',
  } as const
  return { least: bounds.least, most: Math.min(bounds.most, bounds.stock), limit: most, nearest: wanted => nearestInActivity(wanted, bounds, '件') }
}

function ofGoods({ ext_field, stock }: OrderedGoods): TotalBounds {
  const { buy_limit, single_max_buy, max_buy } = ext_field
  const limit = Math.min(single_max_buy || Infinity, max_buy || Infinity)
  const bounds = cartBounds({ ...ext_field, single_max_buy: limit, stock })
  const most = Math.max(1, bounds.most)
  const least = Math.min(bounds.least, most)
  return {
    least,
    most,
    limit: buy_limit && limit < Infinity ? limit : undefined,
    nearest: (wanted, isTyped) => nearestOfGoods(wanted, { least, most, tooMany: `最多限购${most}件`, tooFew: `最少购买${least}件` }, isTyped),
  }
}

/** How many of a goods an order may have: as many as its activity allows, or else the goods itself. */
export function boundsOf(order: ConfirmedOrder, line: OrderedGoods): TotalBounds {
  const allowance = allowances[order.activity_type]?.(order)
  return allowance ? ofActivity(allowance, line, order.activity_type === PRESALE) : ofGoods(line)
}
