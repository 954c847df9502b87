import { defineStore } from 'pinia'
import { ok } from '@/api/http/operation'
import { useLoginStore } from './login'

const WHOLE_RUN = 1000000

/** Nothing when the server doesn't say. */
async function count(ask: 'getCartNum' | 'getWholesaleNum', fresh: boolean) {
  const login = useLoginStore()
  if (!login.isLogin) return 0
  // A menu on the first page counts too, and goes before the list of these calls.
  const { goodApi } = await import('@/api/goodApi')
  const answer = await goodApi[ask]({}, { cache: fresh ? 1 : WHOLE_RUN, errorToast: false })
  // Who logged out meanwhile has none.
  if (!login.isLogin) return 0
  return ok(answer) ? answer.count : undefined
}

/** How many goods lie in the cart and in the wholesale list, for the menus and bars that tell. */
export const useBadgeStore = defineStore('badges', {
  state: () => ({ cart_num: 0, whole_num: 0 }),
  actions: {
    async getCartNum(fresh = false) {
      this.cart_num = await count('getCartNum', fresh) ?? this.cart_num
    },
    async getWholesaleNum(fresh = false) {
      this.whole_num = await count('getWholesaleNum', fresh) ?? this.whole_num
    },
  },
})
