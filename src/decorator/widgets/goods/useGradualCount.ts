import { useRafFn } from '@vueuse/core'
import { ref, watch } from 'vue'

/** As many as a slow phone draws while the buyer scrolls, without a jerk. */
const STEP = 2

/** How many cards of a long list to draw: a few more with each frame, until all are there. */
export function useGradualCount(all: () => number) {
  const count = ref(0)
  const { pause, resume } = useRafFn(() => {
    if (count.value < all()) count.value += STEP
    else pause()
  })
  watch(all, resume)
  return count
}
