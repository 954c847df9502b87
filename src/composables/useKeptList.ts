import type { Answer } from '@/api/http/operation'
import { reactive, watch } from 'vue'
import { ok } from '@/api/http/operation'
import { useLoginStore } from '@/store/login'
import { useAnswer } from './useAnswer'

/** A copy that can be written into; whoever shows it notices. */
function draftOf<Values extends object>(values: Values): Values
function draftOf(values: object) {
  return reactive(structuredClone(values))
}

/**
 * A list that the server keeps, as the cart. What the buyer changes is written into the answer at once, then `send()`
 * tells the server, one change after the other. Once all are told, the server's list takes the answer's place.
 */
export function useKeptList<Values>(ask: () => Promise<Answer<Values>>) {
  let told: Answer<Values> | undefined
  let sent: Promise<unknown> = Promise.resolve()

  const source = useAnswer<Values>(async () => {
    const last = sent
    await last
    // A later change asks for itself, and nobody hears this.
    if (last !== sent) return { error: 1 } as Answer<Values>
    const answer = await ask().catch(cause => {
      if (!told) throw cause
      return told
    })
    if (ok(answer)) told = answer
    // What could not be told is taken back.
    return draftOf(told ?? answer)
  })

  // It belongs to the member who is logged in.
  watch(() => useLoginStore().isLogin, () => {
    told = source.answer = undefined
    void source.load()
  })

  function send<Told>(change: () => Promise<Told>) {
    const answer = sent.then(change)
    sent = answer.catch(() => {})
    void source.load()
    return answer
  }

  return { source, send, settled: () => sent }
}
