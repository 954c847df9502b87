import type { ChainShopInfo } from '@/api/records/chainShop'
import type { RouteTarget } from '@/common/route'
import { defineStore } from 'pinia'
import { chainShopApi } from '@/api/chainShopApi'
import { ok } from '@/api/http/operation'
import { clearAllCache } from '@/api/http/reuse'
import { chainShop } from '@/api/records/chainShop'
import { onPhone } from '@/platform/storage'
import { useLocationStore } from './location'

/** The store of a chain in which the buyer shops. */
export const useChainShopStore = defineStore('chainShop', {
  keep: ['enter_url'],
  state: () => ({
    chain_shop_info: chainShop({}),
    /** Where the list of stores returns to after the choice. */
    enter_url: { path: '/', query: {} } as RouteTarget,
    chain_list_params: {} as Record<string, unknown>,
    /** A link named a store that could not be taken. */
    chainStatus: false,
  }),
  actions: {
    /** True while the buyer shops in a store that can be used. */
    hasChosen: () => Boolean(onPhone.read('sub_shop_id')) && onPhone.read('noChainShop') !== '1',
    /** The buyer goes on shopping in this store. */
    choose(store: ChainShopInfo) {
      onPhone.write('sub_shop_id', store.id)
      onPhone.write('noChainShop', 0)
      this.chain_shop_info = store
      // Stores have goods and prices of their own.
      clearAllCache()
    },
    /** Another one has to be chosen. */
    leave() {
      onPhone.remove('sub_shop_id')
      onPhone.write('noChainShop', 1)
      clearAllCache()
    },
    /** Without any store the buyer is led to the list of stores. */
    setOffered(any: boolean) {
      onPhone.write('noChainShop', any ? 0 : 1)
    },
    /** Loads a store, or the chosen one; with an id it becomes the chosen one. */
    async getChainInfo(id?: string): Promise<{ status: 0 | 1, title?: string }> {
      const answer = await chainShopApi.getShopDetail({ id, ...useLocationStore().locationPosition }, { errorToast: false }).catch(() => null)
      if (!answer || !ok(answer)) return { status: 0, title: answer?.message }
      if (id) this.choose({ ...answer.data, id })
      else this.chain_shop_info = answer.data
      return { status: 1 }
    },
  },
})
