/*
 * Joins the kept list, its ticks, and the changes of number and removals into one object for the
 * page. Every change goes through the list's `send`, the ticks' included, as they are given the
 * same kept list. Each new answer also has the badge fetch the wholesale number again.
 */
import type { WholesaleLine, WholesaleUnit } from '@/api/records/wholesaleList'
import { reactive, watch } from 'vue'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { useKeptList } from '@/composables/useKeptList'
import { changeOfTotal, lotBounds, nearestTotal } from '@/rules/cart/cartTotal'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { useBadgeStore } from '@/store/badges'
import { useTicks } from './useTicks'

/** The buyer's wholesale list, and what can be done with it. */
export function useWholesale() {
  const kept = useKeptList(() => goodApi.wholeList())
  const { source, send, settled } = kept
  watch(() => source.answer, () => useBadgeStore().getWholesaleNum(true))

  // reactive() unwraps the refs and computed values that useTicks returns, so users read `lines`
  // or set `editing` without `.value`. Destructuring the result would cut that link.
  return reactive({
    source,
    settled,
    ...useTicks(kept),

    changeTotal(line: WholesaleLine, unit: WholesaleUnit, wanted: number, isTyped: boolean) {
      const { option_id, total: before } = unit
      const { total: after, message } = nearestTotal(wanted, lotBounds(line, unit), isTyped)
      // Comes before the comparison, so that a message also reaches the buyer whose wish leaves
      // the total as it was.
      toast(message)
      if (after === before) return
      // The new total shows at once; the request carries what changeOfTotal makes of the step from
      // `before` to `after`, which is why the old total was taken out first.
      unit.total = after
      const { mode, total } = changeOfTotal(before, after, line.wholesale_one_lot)
      void send(() => goodApi.changeWholeNum({ goods_id: line.goods_id, mode, change_data: JSON.stringify([{ option_id, total }]) }))
    },

    /** True when they are gone; with `favorite` the buyer finds them among the favourites. */
    async remove(units: WholesaleUnit[], favorite: boolean) {
      const id = units.map(({ id }) => id).join()
      return ok(await withLoading(send(() => goodApi.delWhole({ clear_all: 0, id, favorite: Number(favorite) }))))
    },
  })
}
export type Wholesale = ReturnType<typeof useWholesale>
