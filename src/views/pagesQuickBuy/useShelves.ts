import type { Goods } from '@/api/records/goods'
import type { Category } from '@/rules/goods/categoryTree'
import { shallowReactive, shallowRef, watch } from 'vue'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { NOTHING_FOUND_CODE } from '@/api/http/resultCodes'
import { useLoginStore } from '@/store/login'

/** A category with its goods, once they are there. */
export interface Shelf {
  category: Category
  goods?: Goods[]
  failed?: boolean
}

const ALL = 1000

/** The goods of these categories, filled one after the other. Those of a former choice are no longer asked for. */
export function useShelves(quick_id: string, categories: () => Category[]) {
  const shelves = shallowRef<Shelf[]>([])

  async function fill(shelf: Shelf) {
    shelf.failed = false
    const answer = await goodApi.goodList({ category_id: shelf.category.id, quick_id, get_activity: 1, pagesize: ALL }).catch(() => null)
    if (answer && ok(answer)) shelf.goods = answer.list
    else if (answer?.error === NOTHING_FOUND_CODE) shelf.goods = []
    else shelf.failed = !shelf.goods
  }

  async function load() {
    const earlier = shelves.value
    const mine = shelves.value = categories().map(category =>
      shallowReactive<Shelf>({ category, goods: earlier.find(shelf => shelf.category.id === category.id)?.goods }))
    for (const shelf of mine) {
      if (shelves.value === mine) await fill(shelf)
    }
  }
  watch(() => categories().map(({ id }) => id).join(), load, { immediate: true })
  // Members may see other prices.
  watch(() => useLoginStore().isLogin, load)
  return { shelves, fill }
}
