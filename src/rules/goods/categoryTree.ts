import type { GoodsCategory } from '@/api/records/goods'

/** A category on any level of the tree. */
export interface Category extends Omit<GoodsCategory, 'children'> {
  children?: Category[]
}

/**
 * From the top of the tree down to the category whose goods are shown: what the buyer chose on each level,
 * and below that the first ones. `depth` says how many levels the menus show below the top.
 */
export function categoryPath(tree: Category[], [place = 0, ...below]: number[], depth: number): Category[] {
  const category = tree[place]
  if (!category) return []
  return [category, ...depth > 0 ? categoryPath(category.children ?? [], below, depth - 1) : []]
}
