import type { PiniaPluginContext } from 'pinia'
import { readJson } from '@/common/value'
import { inThisRun } from '@/platform/storage'

declare module 'pinia' {
  // eslint-disable-next-line unused-imports/no-unused-vars
  export interface DefineStoreOptionsBase<S, Store> {
    /** The fields that a reload of the page keeps. */
    keep?: (keyof S)[]
  }
}

const KEY = 'store_'

/** Carries the fields that a store names over a reload of the page; nothing else is ever written. */
export function keepFields({ store, options: { keep } }: PiniaPluginContext) {
  if (!keep) return
  const pick = () => Object.fromEntries(keep.map(field => [field, store.$state[field]]))
  const all = () => readJson<Record<string, object>>(inThisRun.read(KEY), {})
  store.$patch(state => Object.assign(state, all()[store.$id]))
  store.$subscribe(() => inThisRun.write(KEY, JSON.stringify({ ...all(), [store.$id]: pick() })))
}
