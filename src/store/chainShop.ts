import type { ChainShopInfo } from '@/api/records/chainShop'
import type { RouteTarget } from '@/common/route'
import { defineStore } from 'pinia'
import { chainShopApi } from '@/api/chainShopApi'
import { ok } from '@/api/http/operation'
import { onPhone } from '@/platform/storage'
import { useSettingStore } from './setting'

/** The store of a chain in which the buyer shops. */
export const useChainShopStore = defineStore('chainShop', {
  keep: ['enter_url'],
  state: () => ({
    chain_shop_info: { logo: '', name: '', business_time: '', province: '', city: '', area: '', address: '', distance: '' } as ChainShopInfo,
    /** The phone told its position when it was last asked. */
    auth_location: true,
    /** Where the list of stores returns to after the choice. */
    enter_url: { path: '/', query: {} } as RouteTarget,
    chain_list_params: {} as Record<string, unknown>,
    /** A link named a store that could not be taken. */
    chainStatus: false,
  }),
  actions: {
    /** Loads a store; with an id it becomes the chosen one. */
    async getChainInfo(id?: string): Promise<{ status: 0 | 1, title?: string }> {
      const { locationPosition } = useSettingStore()
      try {
        const answer = await chainShopApi.getShopDetail({ id, ...locationPosition }, { errorToast: false })
        if (!ok(answer)) return { status: 0, title: answer.message }
        if (id) {
          onPhone.write('sub_shop_id', id)
          onPhone.write('noChainShop', 0)
        }
        this.chain_shop_info = answer.data
        return { status: 1 }
      }
      catch {
        return { status: 0 }
      }
    },
  },
})
