import type { NavigationGuardReturn, RouteLocationNormalized } from 'vue-router'
import { networkType } from '@/platform/network'
import { onPhone } from '@/platform/storage'
import { alone, isReturn } from '@/runtime/history'
import { report } from '@/runtime/report'
import { toast } from '@/runtime/toast'
import { config } from '@/settings'
import { useLoginStore } from '@/store/login'
import { useNetworkStore } from '@/store/network'
import { useSettingStore } from '@/store/setting'
import { captureAttribution } from './attribution'
import { mustChooseStore, STORE_LIST } from './chainStore'
import { runRouteInterceptors } from './interceptors'
import { getMemberAudit } from './memberAudit'
import { settle } from './settle'

export const OFFLINE_PAGE = '/pagesNotNetwork/index/index'
const CLOSE_PAGE = '/pagesOthers/close/close'
/** These pages open whatever the state of shop and buyer. */
export const WHITE_BLANK = [CLOSE_PAGE, '/pagesOthers/middle/wxapp']
/** The way to customer service keeps the store of the goods that it starts from. */
const KEEPS_GOODS_STORE = ['/pagesCustomer/index', '/pagesGoods/detail/index']
const WITHOUT_AUDIT = ['/pagesCommissionExplosive/index', '/pagesCommissionExplosive/inviter']

let settingsLoaded = false

/** Asks until there is an answer, then never again; a shop that closes later is told by the server's result codes. */
export async function loadSettings() {
  if (settingsLoaded) return
  const setting = useSettingStore()
  settingsLoaded = await setting.getSysSetting().catch(() => false)
  if (!settingsLoaded && !setting.closeStatus) toast('系统设置错误')
}

/** Where every way leads while there is no shop to enter. */
function closedDoor() {
  const from = config.shop_id === 0 ? 'noMall' : useSettingStore().closeStatus && 'shopIsClosed'
  return from && { path: CLOSE_PAGE, query: { from }, replace: true }
}

async function decide(to: RouteLocationNormalized, from: RouteLocationNormalized): Promise<NavigationGuardReturn> {
  const offline = networkType() === 'none'
  useNetworkStore().networkStatus = offline
  if (offline && to.path !== OFFLINE_PAGE) return { path: OFFLINE_PAGE, query: { fullPath: to.fullPath } }
  if (!KEEPS_GOODS_STORE.includes(from.path)) onPhone.write('sub_shop_info', 0)
  if (WHITE_BLANK.includes(to.path) || offline) return true

  captureAttribution(to.query)
  const [, buyer] = await Promise.allSettled([loadSettings(), useLoginStore().knownLogin()])
  const closed = closedDoor()
  if (closed) return closed
  if (buyer.status === 'rejected') throw buyer.reason

  if (await mustChooseStore(to, from)) return { path: STORE_LIST, ...alone }
  const audit = WITHOUT_AUDIT.includes(to.path) ? undefined : await getMemberAudit(to, from)
  if (to.path === '/pagesMemberAudit/index') return audit ?? true
  // Run also when the audit has decided: a login box that they open still shows.
  const verdict = runRouteInterceptors(to)
  return audit ?? verdict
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
