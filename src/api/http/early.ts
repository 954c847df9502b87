import type { Endpoint, Envelope, Params } from './endpoint'
import { ask } from './ask'
import { getUrl } from './url'

type Early = Record<string, Promise<Envelope & Params> | undefined>

declare global {
  interface Window {
    /** What the page asked for before the app's first file was there. */
    early?: Early
  }
}

const nameOf = ({ method, api }: Endpoint, params: Params) => `${method} ${getUrl(api, params)}`

/** Keeps an answer for the app, which will ask for it in a moment. */
export function keepEarly(endpoint: Endpoint, params: Params, answer: Promise<Envelope & Params>) {
  (window.early ??= {})[nameOf(endpoint, params)] = answer
}

/** Asks the server, unless the answer is on its way already; it serves once. */
export function askOrTake(endpoint: Endpoint, params: Params) {
  const early = globalThis.window?.early
  const name = early && nameOf(endpoint, params)
  const answer = name && early[name]
  if (!answer) return ask(endpoint, params)
  delete early[name]
  return answer
}
