import { useRafFn } from '@vueuse/core'
import { ref, watch } from 'vue'

/** How many cards of a long list to draw: one more with each frame, so that a slow phone scrolls without a jerk. */
export function useGradualCount(all: () => number) {
  const count = ref(0)
  const { pause, resume } = useRafFn(() => {
    if (count.value < all()) count.value++
    else pause()
  })
  watch(all, most => {
    count.value = Math.min(count.value, most)
    resume()
  })
  return count
}
