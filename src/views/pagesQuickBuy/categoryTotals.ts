import type { Cart } from '@/api/records/cart'

/** How many goods of each category lie in the cart, by its id; the server tells it for the upper two levels. */
export function categoryTotals(categories: Cart['quick_category'] = {}): Partial<Record<string, number>> {
  return Object.fromEntries(Object.entries(categories).flatMap(([id, counted]) => counted
    ? [[id, counted.total], ...Object.entries(counted.children).map(([child, inside]) => [child, inside?.total])]
    : []))
}
