import { readJson } from '@/common/value'
import { inThisRun, onPhone } from './storage'

interface Entry {
  value?: unknown
  /** Milliseconds since the epoch; 0 for never. */
  expire?: number
}

const storeFor = (session?: boolean) => session ? inThisRun : onPhone
const keyOf = (scope: number, name: string) => `${name}_${scope}` as const

/** What was stored under the name for this scope, or the fallback when it is absent, void or empty. */
export function getStorage<Value>(scope: number, name: string, fallback: Value, session?: boolean): Value {
  const { value, expire } = readJson<Entry>(storeFor(session).read(keyOf(scope, name)), {})
  if (expire && Date.now() > expire) {
    removeStorage(scope, name, session)
    return fallback
  }
  return value ? value as Value : fallback
}

export function setStorage(scope: number, name: string, value: unknown = '', seconds = 0, session?: boolean) {
  const expire = seconds ? Date.now() + seconds * 1000 : 0
  storeFor(session).write(keyOf(scope, name), JSON.stringify({ value, expire }))
}

export function removeStorage(scope: number, name: string, session?: boolean) {
  storeFor(session).remove(keyOf(scope, name))
}
