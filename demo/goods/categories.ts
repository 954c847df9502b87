/*
 * Builds the category menu from the shelves, as deep as the kind of mall asks for. The ids are
 * made of positions, one digit for each level, and must be counted as in the goods' category_id,
 * or a category would no longer match its goods.
 */
import type { ShopKind } from '../shop/shop'
import type { goodsCategory } from '@/api/records/goods'
import type { Sent } from '@/common/read'
import { goodApi } from '@/api/goodApi'
import { serve } from '../server/serve'
import { shelves } from './goods'
import { kinds } from './kinds'

/** How many levels lie below the top one: another number in each kind of mall, so that all of them can be seen. */
const levels: Record<ShopKind, number> = { chain: 0, shop: 1, merchants: 2 }

export function treeOf(depth: number): Sent<typeof goodsCategory>[] {
  return Object.entries(shelves).map(([name, sections], place) => {
    // The third shelf is "3", its second section "32" and the first kind in that "321".
    const id = String(place + 1)
    // The shelf borrows the picture of its first goods, the fourth entry of the line, so neither a
    // shelf nor a section may be empty.
    const picture = Object.values(sections)[0]![0]![3]
    return {
      id,
      name,
      thumb: `goods/${picture}.png`,
      advimg: `banner/${picture}/${name}/当季精选.png`,
      advurl: `/pagesGoods/goodList/index?category_id=${id}`,
      children: depth < 1
        ? []
        : Object.entries(sections).map(([child, lines], section) => ({
            id: `${id}${section + 1}`,
            name: child,
            thumb: `goods/${lines[0]![3]}.png`,
            children: depth < 2 ? [] : Object.keys(kinds[child] ?? {}).map((kind, index) => ({ id: `${id}${section + 1}${index + 1}`, name: kind })),
          })),
    }
  })
}

serve(goodApi.categoryList, (_, { shop }) => ({ level: String(levels[shop.kind]), list: treeOf(levels[shop.kind]) }))
