import type { PiniaPluginContext } from 'pinia'
import { watch } from 'vue'
import { anything, json, mapOf } from '@/common/read'
import { inThisRun } from '@/platform/storage'
import { useLoginStore } from '@/store/login'

declare module 'pinia' {
  // eslint-disable-next-line unused-imports/no-unused-vars
  export interface DefineStoreOptionsBase<S, Store> {
    /** The fields that a reload of the page keeps. */
    keep?: (keyof S)[]
    /** What it holds belongs to the member who is logged in, and goes with the login. */
    ofMember?: true
  }
}

const readAll = json(mapOf(anything))

/** Carries the fields that a store names over a reload of the page; nothing else is ever written. */
export function keepFields({ store, options: { keep } }: PiniaPluginContext) {
  if (!keep) return
  const pick = () => Object.fromEntries(keep.map(field => [field, store.$state[field]]))
  const all = () => readAll(inThisRun.read('store_'))
  store.$patch(state => Object.assign(state, all()[store.$id]))
  store.$subscribe(() => inThisRun.write('store_', JSON.stringify({ ...all(), [store.$id]: pick() })))
}

/** The next member sees nothing of the former one's, also when one account takes the other's place without a logout. */
export function forgetMember({ store, options: { ofMember }, pinia }: PiniaPluginContext) {
  if (!ofMember) return
  const login = useLoginStore(pinia)
  watch([() => login.isLogin, () => login.userInfo.id], ([isLogin], [, former]) => {
    if (!isLogin || former) store.$reset()
  }, { flush: 'sync' })
}
