import type { Answer } from '@/api/http/operation'
import { useEventListener } from '@vueuse/core'
import { shallowReactive, watch } from 'vue'
import { ok } from '@/api/http/operation'
import { onPullDownRefresh } from '@/runtime/pages'
import { useLoginStore } from '@/store/login'

/** What a page shows, as its frame sees it. */
export interface Source<Values = unknown> {
  /** A list can also be empty. */
  state: 'waiting' | 'failed' | 'ready' | 'empty'
  /** Why it failed, where the server has said so. */
  reason?: string
  answer?: Values
  load: () => Promise<unknown>
}

/**
 * One question to the server, asked when the page opens and again when it is pulled down.
 * What is there stays while a newer answer is on its way, and when that fails.
 */
export function useAnswer<Values>(ask: () => Promise<Answer<Values>>) {
  const source: Source<Values> = shallowReactive({ state: 'waiting', load })
  let asked = 0

  async function load() {
    const question = ++asked
    if (!source.answer) source.state = 'waiting'
    const answer = await ask().catch(({ message }: Error) => ({ error: 1, message }) as Answer<Values>)
    // A newer question makes this answer void.
    if (question !== asked) return
    if (ok(answer)) Object.assign(source, { answer, state: 'ready' })
    else if (!source.answer) Object.assign(source, { reason: answer.message, state: 'failed' })
  }
  onPullDownRefresh(load)
  const tryAgain = () => source.state === 'failed' && load()
  useEventListener('online', tryAgain)
  // Guests are refused what they get as members.
  watch(() => useLoginStore().isLogin, tryAgain)
  void load()
  return source
}
