import type { Envelope } from '@/api/http/endpoint'
import type { Answer } from '@/api/http/operation'
import { useEventListener } from '@vueuse/core'
import { onScopeDispose, shallowReactive, watch } from 'vue'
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
  /** A newer answer is on its way. */
  asking?: boolean
  load: () => Promise<unknown>
}

/**
 * One question to the server, asked when the page opens and again when it is pulled down.
 * What is there stays while a newer answer is on its way, and when that fails. `onRefused` hears of the newest only.
 */
export function useAnswer<Values>(ask: () => Promise<Answer<Values>>, onRefused?: (refusal: Envelope) => unknown) {
  const source: Source<Values> = shallowReactive({ state: 'waiting', load })
  let asked = 0

  async function load() {
    const question = ++asked
    source.asking = true
    if (!source.answer) source.state = 'waiting'
    const answer = await ask().catch(({ message }: Error) => ({ error: 1, message }) as Answer<Values>)
    // A newer question makes this answer void, and so does leaving.
    if (question !== asked) return
    source.asking = false
    if (ok(answer)) Object.assign(source, { answer, state: 'ready' })
    else if (!source.answer) Object.assign(source, { reason: answer.message, state: 'failed' })
    if (!ok(answer)) onRefused?.(answer)
  }
  onScopeDispose(() => asked++)
  onPullDownRefresh(load)
  const tryAgain = () => source.state === 'failed' && load()
  useEventListener('online', tryAgain)
  // Guests are refused what they get as members.
  watch(() => useLoginStore().isLogin, tryAgain)
  void load()
  return source
}
