import type { NavigationGuardReturn, RouteLocationNormalized } from 'vue-router'
import { chosenStore } from '@/api/http/headers'
import { networkType } from '@/platform/network'
import { onPhone } from '@/platform/storage'
import { alone, isReturn } from '@/runtime/history'
import { report } from '@/runtime/report'
import { toast } from '@/runtime/toast'
import { config } from '@/settings'
import { useChainShopStore } from '@/store/chainShop'
import { useLoginStore } from '@/store/login'
import { useNetworkStore } from '@/store/network'
import { useSettingStore } from '@/store/setting'
import { captureAttribution } from './attribution'
import { mustChooseStore, STORE_LIST } from './chainStore'
import { runRouteInterceptors } from './interceptors'
import { AUDIT_PAGE, getMemberAudit } from './memberAudit'
import { settle } from './settle'

export const OFFLINE_PAGE = '/pagesNotNetwork/index/index'
export const CLOSE_PAGE = '/pagesOthers/close/close'

let settingsLoaded = false

/** Asks until there is an answer, then never again; a shop that closes later is told by the server's result codes. */
export async function loadSettings() {
  if (settingsLoaded) return
  const setting = useSettingStore()
  settingsLoaded = await setting.getSysSetting().catch(() => false)
  if (!settingsLoaded && !setting.closeStatus) toast('系统设置错误')
  // The shop was a chain once.
  if (settingsLoaded && !setting.is_chain_shop && chosenStore()) useChainShopStore().leave()
}

/** Where every way leads while there is no shop to enter. */
function closedDoor() {
  const from = config.shop_id === 0 ? 'noMall' : useSettingStore().closeStatus && 'shopIsClosed'
  return from && { path: CLOSE_PAGE, query: { from }, replace: true }
}

/** Reads what the member lacks, for a page or a shop that asks for more than a login. */
async function knowMember({ meta }: RouteLocationNormalized) {
  const login = useLoginStore()
  const matters = meta.bindSence || useSettingStore().mustRegister
  if (login.isLogin && login.isBind === null && matters) await login.refreshMember().catch(() => {})
}

async function decide(to: RouteLocationNormalized, from: RouteLocationNormalized): Promise<NavigationGuardReturn> {
  const offline = networkType() === 'none'
  useNetworkStore().networkStatus = offline
  if (offline && to.path !== OFFLINE_PAGE) return { path: OFFLINE_PAGE, query: { fullPath: to.fullPath } }
  if (!from.meta.keepsGoodsStore) onPhone.write('sub_shop_info', 0)
  if (to.meta.alwaysOpen || offline) return true

  captureAttribution(to.query)
  const [, buyer] = await Promise.allSettled([loadSettings(), useLoginStore().knownLogin()])
  const closed = closedDoor()
  if (closed) return closed
  if (buyer.status === 'rejected') throw buyer.reason

  if (await mustChooseStore(to, from)) return { path: STORE_LIST, ...alone }
  await knowMember(to)
  const audit = getMemberAudit(to, from)
  if (to.path === AUDIT_PAGE) return audit
  // Run also when the audit has decided: a login box that they open still shows.
  const verdict = runRouteInterceptors(to)
  return audit ?? verdict ?? to.meta.guard?.(to)
}

/** Decides before each navigation whether the page opens, another one in its place, or none. */
export async function beforeEach(to: RouteLocationNormalized, from: RouteLocationNormalized): Promise<NavigationGuardReturn> {
  if (isReturn()) {
    captureAttribution(to.query)
    return true
  }
  return settle(await decide(to, from).catch(error => {
    report(error)
    return false
  }))
}
