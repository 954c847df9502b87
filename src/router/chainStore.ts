import type { RouteLocationNormalized } from 'vue-router'
import { targetOf } from '@/common/route'
import { topPage } from '@/runtime/pages'
import { useChainShopStore } from '@/store/chainShop'
import { useSettingStore } from '@/store/setting'

export const STORE_LIST = '/pagesChainShop/list/index'

/** In a mall of chain stores the buyer shops in one of them: true when it has to be chosen first. */
export async function mustChooseStore(to: RouteLocationNormalized, from: RouteLocationNormalized) {
  const { is_chain_shop } = useSettingStore()
  const chain = useChainShopStore()
  // A shared link names its store.
  const { ss_id } = to.query
  if (ss_id) {
    const { status } = is_chain_shop ? await chain.getChainInfo(String(ss_id)) : { status: 0 }
    chain.chainStatus = status !== 1
    if (status === 1) return false
  }
  if (!is_chain_shop || chain.hasChosen() || to.meta.withoutSubShopId) return false
  chain.enter_url = targetOf(topPage() ? from : to)
  return true
}
