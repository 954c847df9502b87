import { watch } from 'vue'
import { loadRouteLocation } from 'vue-router'
import { above } from '@/api/http/above'
import { loginApi } from '@/api/loginApi'
import { settingApi } from '@/api/settingApi'
import { onPhone } from '@/platform/storage'
import { loadSettings, OFFLINE_PAGE } from '@/router/guardChain'
import { HOME } from '@/router/home'
import { REGISTER_PAGE, rememberPayment } from '@/router/memberAudit'
import { replaceAll } from '@/router/navigate'
import { reactToAnswer } from '@/router/reactToAnswer'
import { learnPage, router } from '@/router/router'
import { currentRoute } from '@/runtime/pages'
import { useBadgeStore } from '@/store/badges'
import { useCustomServiceStore } from '@/store/customService'
import { useLoginStore } from '@/store/login'
import { useNetworkStore } from '@/store/network'
import { useSettingStore } from '@/store/setting'

/** Gives the calls to the server what only the stores and the router know. */
export function connectServer() {
  above.untilLogin = () => useLoginStore().untilLogin()
  above.onAnswer = reactToAnswer
}

/** Reads the member afresh, and leads one who still owes the registration information to its page. */
async function getBindStatus() {
  const login = useLoginStore()
  if (!login.isLogin) return
  await login.refreshMember()
  const route = currentRoute()
  if (!route || !login.registerFormPending || login.phoneVisible || route.meta.unregistered) return
  rememberPayment(route)
  await replaceAll(REGISTER_PAGE)
}

async function welcomeMember() {
  await loadSettings()
  const { hasPlugin } = useSettingStore()
  await Promise.allSettled([
    getBindStatus(),
    useBadgeStore().getCartNum(true),
    hasPlugin('wholesale') && useBadgeStore().getWholesaleNum(true),
    hasPlugin('customerService') && useCustomServiceStore().getCustomServiceParams(),
  ])
}

/** Gets what the first page could do without. The offline page could no longer be loaded when it is wanted. */
function prepareOtherPages() {
  learnPage(OFFLINE_PAGE).then(() => loadRouteLocation(router.resolve(OFFLINE_PAGE))).catch(() => {})
}

let launched = false

/** What happens once in a run, as soon as the phone is online. */
export async function launch() {
  if (launched || useNetworkStore().networkStatus) return
  launched = true
  onPhone.remove('bindVerify')
  onPhone.remove('bindMobile')
  const login = useLoginStore()
  watch(() => login.isLogin, isLogin => isLogin && welcomeMember(), { immediate: true })
  document.addEventListener('visibilitychange', () => document.hidden || getBindStatus().catch(() => {}))

  // The first touch mostly leads to another page.
  document.addEventListener('pointerdown', prepareOtherPages, { once: true })
  setTimeout(prepareOtherPages, 3000)
  await settingApi.runAsyncTask({}, { errorToast: false }).catch(console.error)
  await Promise.allSettled([loginApi.viewRecord({ page: HOME }, { errorToast: false }), login.knownLogin()])
}
