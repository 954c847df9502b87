import { watch } from 'vue'
import { loadRouteLocation } from 'vue-router'
import { loginApi } from '@/api/loginApi'
import { settingApi } from '@/api/settingApi'
import { onPhone } from '@/platform/storage'
import { loadSettings, OFFLINE_PAGE } from '@/router/guardChain'
import { HOME } from '@/router/home'
import { REGISTER_PAGE, rememberPayment } from '@/router/memberAudit'
import { replaceAll } from '@/router/navigate'
import { learnPage, router } from '@/router/router'
import { currentRoute } from '@/runtime/pages'
import { useBadgeStore } from '@/store/badges'
import { useCustomServiceStore } from '@/store/customService'
import { useDecorateStore } from '@/store/decorate'
import { useLoginStore } from '@/store/login'
import { useNetworkStore } from '@/store/network'
import { useSettingStore } from '@/store/setting'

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

const PATIENCE = 3000

/** Settles when the pictures that the buyer sees are there, or take too long. */
async function whenPicturesStand() {
  const seen = Array.from(document.images).filter(picture => picture.getBoundingClientRect().top < innerHeight)
  await Promise.race([Promise.allSettled(seen.map(picture => picture.decode())), new Promise(resolve => setTimeout(resolve, PATIENCE))])
}

/** Gets what the first page could do without: the table of pages at once, then the files of those to which most taps lead. */
async function prepareOtherPages() {
  await learnPage(OFFLINE_PAGE)
  await whenPicturesStand()
  await Promise.all([loadRouteLocation(router.resolve(OFFLINE_PAGE)), import('@/runtime/DialogBox.vue')])
  for (const path of ['/pagesGoods/detail/index', ...useDecorateStore().tabbarPages]) await (await learnPage(path))?.file?.()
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

  prepareOtherPages().catch(() => {})
  await settingApi.runAsyncTask({}, { errorToast: false }).catch(console.error)
  await Promise.allSettled([loginApi.viewRecord({ page: HOME }, { errorToast: false }), login.knownLogin()])
}
