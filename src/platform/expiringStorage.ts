import { readJson } from '@/common/value'
import { localStorage, sessionStorage } from './storage'

interface Entry {
  value?: unknown
  /** Milliseconds since the epoch; 0 for never. */
  expire?: number
}

const storeFor = (session?: boolean) => session ? sessionStorage : localStorage
const keyOf = (scope: string | number, name: string) => `${name}_${scope}`

/** What was stored under the name for this scope, or the fallback when it is absent, void or empty. */
export function getStorage<Value>(scope: string | number, name: string, fallback: Value, session?: boolean): Value {
  const { value, expire } = readJson<Entry>(storeFor(session).getItem(keyOf(scope, name)), {})
  if (expire && Date.now() > expire) {
    removeStorage(scope, name, session)
    return fallback
  }
  return value ? value as Value : fallback
}

export function setStorage(scope: string | number, name: string, value: unknown = '', seconds = 0, session?: boolean) {
  const expire = seconds ? Date.now() + seconds * 1000 : 0
  storeFor(session).setItem(keyOf(scope, name), JSON.stringify({ value, expire }))
}

export function removeStorage(scope: string | number, name: string, session?: boolean) {
  storeFor(session).removeItem(keyOf(scope, name))
}
