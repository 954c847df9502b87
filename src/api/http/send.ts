/*
 * Waits for the login if needed, then for a session, and only then asks the server or takes a kept
 * answer. What `onAnswer` hears comes from `askAndTell`, so a reused answer is not reported again.
 */
import type { ApiOptions, Endpoint, Params } from './endpoint'
import { onPhone } from '@/platform/storage'
import { above } from './above'
import { askOrTake } from './early'
import { chosenStore } from './headers'
import { dropTouched, reuse } from './reuse'
import { getSessionId } from './session'

/** The one road from an operation to the server. */
export async function send(endpoint: Endpoint, params: Params = {}, options: ApiOptions = {}) {
  const { api, method, needLogin } = endpoint
  const { cache = 0, needCache = true } = { ...endpoint, ...options }
  if (needLogin) await above.untilLogin()
  await getSessionId()

  async function askAndTell() {
    const askedAt = Date.now()
    const answer = await askOrTake(endpoint, params)
    if (!answer.error && method === 'post' && !cache) dropTouched(api)
    above.onAnswer(answer, options, askedAt)
    return answer
  }
  // Built after both waits, so the key holds the session and store that the request is sent with.
  const sameCall = () => JSON.stringify([onPhone.read('session-id'), chosenStore(), method, api, params])
  return needCache && cache ? reuse(sameCall(), api, cache, askAndTell) : askAndTell()
}
