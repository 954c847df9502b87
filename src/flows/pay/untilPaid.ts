import type { Envelope } from '@/api/http/endpoint'
import { effectScope, watch } from 'vue'
import { usePoll } from '@/composables/usePoll'
import { pages, topPage } from '@/runtime/pages'

/** The server hears of an outside payment a little after the phone. False when the buyer's page has gone by then. */
export function untilPaid(check: () => Promise<Envelope>): Promise<boolean> {
  const page = topPage()
  const scope = effectScope(true)
  return new Promise<boolean>(resolve => scope.run(() => {
    async function ask() {
      const isPaid = !(await check()).error
      if (isPaid) resolve(true)
      return isPaid
    }
    usePoll(ask, { first: 1000, every: 2000 }).start()
    watch(() => page && !pages.includes(page), hasGone => hasGone && resolve(false))
  })).finally(() => scope.stop())
}
