import type { RouteLocationNormalized } from 'vue-router'
import { loginApi } from '@/api/loginApi'
import { currentRoute } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { useCommissionSetStore } from '@/store/commissionSet'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'
import { replace } from './navigate'
import { viewRecord } from './viewRecord'

type Route = RouteLocationNormalized

/** The buyer hasn't gone on in the meantime. */
const isOpen = ({ fullPath }: Route) => currentRoute()?.fullPath === fullPath

/** Without verification there is nothing to do on the pages of the staff. Checkout and orders rely on the answer too. */
async function validateVerifyPerm(route: Route) {
  const setting = useSettingStore()
  const offered = setting.hasPlugin('verify') || setting.is_merchant
  if ((offered && await setting.getVerifySetting()) || !route.meta.ofStaff) return
  toast('系统尚未启用核销功能', { duration: 3000 })
  setTimeout(() => isOpen(route) && replace('/pagesMember/index/index'), 3000)
}

/** Pages of the commission centre are for distributors of an open programme. */
async function isCommission(route: Route) {
  if (!route.meta.isUse || !useLoginStore().isLogin) return
  const status = await useCommissionSetStore().getCommissionStatus()
  const instead = { noOpen: '/pagesCommission/default', noCommission: '/pagesCommission/apply/index', open: null }[status]
  if (instead && isOpen(route)) await replace(instead)
}

/** Opens the login or phone question for a page that needs it, and closes one that was left open. */
async function checkLogin({ meta }: Route) {
  const login = useLoginStore()
  const isLogin = await login.knownLogin()
  const asked = meta.needLogin || (useSettingStore().forcesLogin && !meta.noLogin)
  login.setModal((!isLogin && Boolean(asked)) || login.hasBindBySence(meta.bindSence))
}

/** Asks whether the member still owes the shop registration information; a result code says so, and leads there. */
async function getRegisterInfo({ meta }: Route) {
  const login = useLoginStore()
  if (login.isLogin && useSettingStore().mustRegister && !meta.unregistered) await loginApi.registerSearch({}, { errorToast: false })
}

/** What follows each navigation; nobody waits for it, and a failure changes nothing for the buyer. */
export function afterEach(route: Route) {
  if (route.meta.alwaysOpen) return
  void Promise.allSettled([validateVerifyPerm(route), isCommission(route), viewRecord(route), checkLogin(route), getRegisterInfo(route)])
  const setting = useSettingStore()
  if (!setting.channelStatus.wxapp_setting) setting.getChannelStatus().catch(() => {})
}
