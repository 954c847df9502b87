import type { Source } from './useAnswer'
import { computed, reactive, readonly, ref, shallowRef } from 'vue'

export interface PageOfRows<Row> {
  rows: Row[]
  /** How many rows the whole list has. */
  total?: number
  /** Without a total, a page that has not this many rows is the last. */
  pageSize?: number
}

/**
 * A list that grows as the buyer reaches its end. `load` gives one page, or null when the server refused.
 * One request runs at a time, and a reset makes the answers void that are still on their way.
 */
export function usePagedList<Row>(load: (page: number) => Promise<PageOfRows<Row> | null>) {
  const rows = shallowRef<Row[]>([])
  const total = ref(0)
  const loading = ref(false)
  const done = ref(false)
  const failed = ref(false)
  /** The row with which each page begins; the last is the page to load next. */
  let begins = [0]
  let round = 0

  async function more() {
    if (loading.value || done.value) return
    const asked = round
    loading.value = true
    const answer = await load(begins.length).catch(() => null)
    if (asked !== round) return
    loading.value = false
    failed.value = !answer
    if (!answer) return
    rows.value = [...rows.value.slice(0, begins.at(-1)), ...answer.rows]
    begins.push(rows.value.length)
    total.value = answer.total ?? rows.value.length
    done.value = answer.total === undefined
      ? answer.rows.length !== answer.pageSize
      : !answer.rows.length || rows.value.length >= answer.total
  }

  function startAgain() {
    round++
    loading.value = false
    return more()
  }

  /** Loads the list anew; with `keepRows` the old rows stay in sight until the new ones are there. */
  function reset(keepRows = false) {
    begins = [0]
    done.value = failed.value = false
    if (!keepRows) rows.value = []
    return startAgain()
  }

  /** Takes out what the buyer has just deleted. Later rows have moved up then, so their page is loaded again. */
  async function remove(match: (row: Row) => boolean) {
    const kept = rows.value.filter(row => !match(row))
    total.value -= rows.value.length - kept.length
    rows.value = kept
    if (done.value) return
    begins = begins.filter(begin => begin <= kept.length)
    await startAgain()
  }

  /** For the frame of a page that shows nothing but this list. */
  const source: Source<Row[]> = reactive({
    state: computed(() => rows.value.length ? 'ready' : done.value ? 'empty' : failed.value ? 'failed' : 'waiting'),
    answer: rows,
    load: () => reset(),
  })

  return {
    source,
    rows,
    total: readonly(total),
    loading: readonly(loading),
    done: readonly(done),
    /** For the list's `PageLoading`: 0 more to load, 1 loading, 2 all there, 3 failed. */
    loadingType: computed(() => loading.value ? 1 : done.value ? 2 : failed.value ? 3 : 0),
    more,
    reset,
    remove,
  }
}
