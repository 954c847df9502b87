import type { RouteLocationNormalized } from 'vue-router'
import { localStorage } from '@/platform/storage'
import { topPage } from '@/runtime/pages'
import { useChainShopStore } from '@/store/chainShop'
import { useSettingStore } from '@/store/setting'

export const STORE_LIST = '/pagesChainShop/list/index'

/** In a mall of chain stores the buyer shops in one of them: true when it has to be chosen first. */
export async function mustChooseStore(to: RouteLocationNormalized, from: RouteLocationNormalized) {
  const { is_chain_shop } = useSettingStore()
  const chain = useChainShopStore()
  // A shared link names its store itself; later on the page behind does.
  const behind = topPage() ? from : to
  const storeId = behind.query.ss_id

  if (storeId) {
    const { status } = is_chain_shop ? await chain.getChainInfo(String(storeId)) : { status: 0 }
    chain.chainStatus = status !== 1
    if (status === 1) return false
  }
  const chosen = localStorage.getItem('sub_shop_id') && localStorage.getItem('noChainShop') !== '1'
  if (!is_chain_shop || chosen || to.meta.withoutSubShopId) return false
  chain.enter_url = { path: behind.path, query: Object.fromEntries(Object.entries(behind.query).map(([name, value]) => [name, String(value ?? '')])) }
  return true
}
