import type { RouteLocationNormalized } from 'vue-router'
import type { RouteTarget } from '@/common/route'
import { topPage } from '@/runtime/pages'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'
import { HOME } from './home'

type Target = Pick<RouteLocationNormalized, 'path' | 'meta'>
/** Nothing: the page may open. False: it stays closed. A target: that page takes the place of the present one. */
type Verdict = void | false | RouteTarget & { replace: true }

/** These pages open behind the login box. */
const OPEN_UNDER_LOGIN = ['/pagesLiveCode/index', '/pagesArticle/detail/index']
const WITHDRAW_PAGES = ['/pagesMember/withdraw/index', '/pagesMember/record/index']

const routeInterceptors: ((to: Target) => Verdict)[] = [
  function commissionOff({ path }) {
    if (!path.startsWith('/pagesCommission') || useSettingStore().hasPlugin('commission')) return
    const login = useLoginStore()
    if (login.isLogin) return { path: '/pagesOthers/pluginsInvalid', replace: true }
    login.setModal(true)
    return false
  },
  function moneySwitchedOff({ path }) {
    const { recharge_state, withdraw_state } = useSettingStore().systemSetting
    const switchedOff = (recharge_state === '0' && path === '/pagesMember/recharge/index')
      || (withdraw_state === '0' && WITHDRAW_PAGES.includes(path))
    if (switchedOff) return { path: HOME, replace: true }
  },
  function memberOrPhoneNeeded({ path, meta }) {
    const login = useLoginStore()
    if (topPage() && meta.needLogin && login.isLogin === false) {
      login.setModal(true)
      return OPEN_UNDER_LOGIN.includes(path) ? undefined : false
    }
    if (login.hasBindBySence(meta.bindSence)) {
      login.setModal(true)
      return false
    }
  },
]

/** The last word on a page that is about to open: the first interceptor that objects decides. */
export function runRouteInterceptors(to: Target): Verdict {
  for (const intercept of routeInterceptors) {
    const verdict = intercept(to)
    if (verdict !== undefined) return verdict
  }
}
