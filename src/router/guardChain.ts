import type { NavigationGuardReturn, RouteLocationNormalized } from 'vue-router'
import { isOn } from '@/common/value'
import { networkType } from '@/platform/network'
import { localStorage } from '@/platform/storage'
import { isReturn, topPage } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { useLoginStore } from '@/store/login'
import { useNetworkStore } from '@/store/network'
import { useSettingStore } from '@/store/setting'
import { captureAttribution } from './attribution'
import { mustChooseStore, STORE_LIST } from './chainStore'
import { runRouteInterceptors } from './interceptors'
import { getMemberAudit } from './memberAudit'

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

const mallClosed = () => settingsLoaded && !isOn(useSettingStore().systemSetting.basic?.mall_status ?? 1)

async function decide(to: RouteLocationNormalized, from: RouteLocationNormalized): Promise<NavigationGuardReturn> {
  const offline = networkType() === 'none'
  useNetworkStore().networkStatus = offline
  if (offline && to.path !== OFFLINE_PAGE) return { path: OFFLINE_PAGE, query: { fullPath: to.path } }
  if (!KEEPS_GOODS_STORE.includes(from.path)) localStorage.setItem('sub_shop_info', 0)
  if (WHITE_BLANK.includes(to.path) || offline) return true

  captureAttribution(to.query)
  const firstSettings = !settingsLoaded
  const login = useLoginStore()
  const [, unknown] = await Promise.all([loadSettings(), login.knownLogin().then(() => null, (error: Error) => error)])
  if (firstSettings && mallClosed()) return CLOSE_PAGE
  if (unknown) {
    toast(unknown.message)
    return false
  }
  if (login.isLogin && useSettingStore().mustRegister && to.path !== '/pagesMember/bindTel/mobile') await login.getRegisterInfo()

  if (await mustChooseStore(to, from)) return { path: STORE_LIST, replace: true, state: { beginsAnew: true } }
  const audit = WITHOUT_AUDIT.includes(to.path) ? undefined : await getMemberAudit(to, from)
  if (to.path === '/pagesMemberAudit/index') return audit ?? true
  // Runs also when the audit has decided: a login box that it opens still shows.
  const verdict = runRouteInterceptors(to)
  return audit ?? (verdict ? { ...verdict, replace: true } : verdict)
}

/** Decides before each navigation whether the page opens, another one in its place, or none. */
export async function beforeEach(to: RouteLocationNormalized, from: RouteLocationNormalized): Promise<NavigationGuardReturn> {
  if (isReturn()) {
    captureAttribution(to.query)
    return true
  }
  const outcome = await decide(to, from).catch(error => {
    console.error(error)
    return false
  })
  // Something has to be on the screen, if only under a login box.
  return outcome === false && !topPage() ? true : outcome
}
