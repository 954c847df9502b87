import { useRafFn } from '@vueuse/core'
import { ref, watch } from 'vue'

/** How many drawn at once still leave the buyer's finger a smooth page. */
const STEP = 3

/** How many cards of a long list to draw: a few more with each frame. */
export function useGradualCount(cards: () => number) {
  const count = ref(STEP)
  const { pause, resume } = useRafFn(() => {
    if (count.value < cards()) count.value += STEP
    else pause()
  })
  watch(cards, resume)
  return count
}
