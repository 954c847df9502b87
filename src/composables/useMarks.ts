import { ref, watch } from 'vue'

/** The rows of a list that a buyer has marked, by id. They lie beside the list, and a newer list begins without any. */
export function useMarks(list: () => unknown) {
  const marks = ref<ReadonlySet<string>>(new Set())
  const clear = () => marks.value = new Set()
  watch(list, clear)

  /** Marks them, or takes the marks away when all of them have one. */
  function turn(ids: string[]) {
    const others = Array.from(marks.value).filter(id => !ids.includes(id))
    marks.value = new Set(ids.every(id => marks.value.has(id)) ? others : [...others, ...ids])
  }
  return { marks, clear, turn }
}
