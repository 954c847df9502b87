import { createSharedComposable, useNow } from '@vueuse/core'
import { computed, watch } from 'vue'
import { countDown } from '@/common/date'

/** One clock for all countdowns; without any it stands still. */
export const useClock = createSharedComposable(() => useNow({ interval: 1000 }))

/**
 * The days, hours, minutes and seconds left until a moment in milliseconds, or false when there is none or it has come.
 * `end` may name the next moment once one has come.
 */
export function useCountdown(end: () => number | undefined, onEnd?: () => unknown) {
  const now = useClock()
  const time = computed(() => countDown(0, Math.ceil(((end() ?? 0) - now.value.getTime()) / 1000)))
  if (onEnd) watch(time, (left, before) => before && !left && onEnd())
  return time
}
