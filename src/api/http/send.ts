import type { ApiOptions, Endpoint, Envelope, Params } from './endpoint'
import { onPhone } from '@/platform/storage'
import { above } from './above'
import { ask } from './ask'
import { chosenStore } from './headers'
import { dropTouched, reuse } from './reuse'
import { getSessionId } from './session'

/** The one road from an operation to the server. */
export async function send<Result extends Envelope>(endpoint: Endpoint, params: Params = {}, options: ApiOptions = {}) {
  const { api, method, needLogin } = endpoint
  const { cache = 0, needCache = true } = { ...endpoint, ...options }
  if (needLogin) await above.untilLogin()
  await getSessionId()

  async function askAndTell() {
    const answer = await ask(endpoint, params)
    if (!answer.error && method === 'post' && !cache) dropTouched(api)
    above.onAnswer(answer, options)
    return answer
  }
  const sameCall = () => JSON.stringify([onPhone.read('session-id'), chosenStore(), method, api, params])
  const answer = await (needCache && cache ? reuse(sameCall(), api, cache, askAndTell) : askAndTell())
  // Each caller may change what it gets.
  return structuredClone(answer) as Result
}
