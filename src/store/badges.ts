import { defineStore } from 'pinia'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/operation'
import { useLoginStore } from './login'

const WHOLE_RUN = 1000000

/** How many goods lie in the cart and in the wholesale list, for the menus and bars that tell. */
export const useBadgeStore = defineStore('badges', {
  state: () => ({ cart_num: 0, whole_num: 0 }),
  actions: {
    async getCartNum(fresh = false) {
      if (!useLoginStore().isLogin) return void (this.cart_num = 0)
      const answer = await goodApi.getCartNum({}, { cache: fresh ? 1 : WHOLE_RUN, errorToast: false })
      if (ok(answer)) this.cart_num = Number(answer.count ?? 0)
    },
    async getWholesaleNum(fresh = false) {
      if (!useLoginStore().isLogin) return void (this.whole_num = 0)
      const answer = await goodApi.getWholesaleNum({}, { cache: fresh ? 1 : WHOLE_RUN, errorToast: false })
      if (ok(answer)) this.whole_num = Number(answer.count ?? 0)
    },
  },
})
