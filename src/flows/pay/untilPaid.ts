import type { Envelope } from '@/api/http/endpoint'
import { effectScope, watch } from 'vue'
import { usePoll } from '@/composables/usePoll'
import { withLoading } from '@/runtime/loading'
import { pages, topPage } from '@/runtime/pages'

const LONG = 10000
/** The order was paid or closed before: its own page tells. */
const SETTLED_BEFORE = [221038, 221039]

/** The server hears of an outside payment a little after the phone. "left": the buyer's page has gone by then. */
export function untilPaid(check: () => Promise<Envelope>, first = 1000): Promise<'paid' | 'settled' | 'left'> {
  const page = topPage()
  const scope = effectScope(true)
  const result = new Promise<'paid' | 'settled' | 'left'>(resolve => scope.run(() => {
    async function ask() {
      const { error } = await check()
      if (!error) resolve('paid')
      if (SETTLED_BEFORE.includes(error)) resolve('settled')
      return !error || SETTLED_BEFORE.includes(error)
    }
    usePoll(ask, { first, every: 2000 }).start()
    watch(() => page && !pages.includes(page), hasGone => hasGone && resolve('left'))
  })).finally(() => scope.stop())
  // The buyer sees that the money is awaited, but isn't held by it for long.
  void withLoading(Promise.race([result, new Promise(resolve => setTimeout(resolve, LONG))]), '支付中')
  return result
}
