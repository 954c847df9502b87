import type { PlacedOrder } from '@/api/records/placedOrder'
import { computed } from 'vue'
import { useClock } from './useCountdown'

/** The time for the rules of an order: it goes on only while the order waits for its money, as nothing else changes by itself. */
export function useOrderClock(order: () => PlacedOrder) {
  const clock = useClock()
  return computed(() => order().status === 0 ? clock.value.getTime() : undefined)
}
