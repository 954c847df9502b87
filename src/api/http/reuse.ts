import type { Envelope } from './endpoint'

interface Kept {
  at: number
  api: string
  answer: Promise<Envelope>
}

const MOST = 100
const kept = new Map<string, Kept>()

/** The answer to an equal call not older than `age` milliseconds, or a new one. Only good answers are kept. */
export function reuse(key: string, api: string, age: number, ask: () => Promise<Envelope>) {
  const earlier = kept.get(key)
  if (earlier && Date.now() - earlier.at < age) return earlier.answer
  const entry = { at: Date.now(), api, answer: ask() }
  const forget = () => kept.get(key) === entry && kept.delete(key)
  entry.answer.then(({ error }) => error && forget(), forget)
  kept.delete(key)
  kept.set(key, entry)
  if (kept.size > MOST) kept.delete(kept.keys().next().value!)
  return entry.answer
}

/** The part of the server that an operation belongs to: "/goods/cart" or "/apps/creditShop". */
const areaOf = (api: string) => api.split('/', 3).join('/')

/** After a change, what was known of the same area may be wrong. */
export function dropTouched(api: string) {
  for (const [key, entry] of kept) {
    if (areaOf(entry.api) === areaOf(api)) kept.delete(key)
  }
}

export const clearAllCache = () => kept.clear()
