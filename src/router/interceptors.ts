import type { RouteLocationNormalized } from 'vue-router'
import type { RouteTarget } from '@/common/route'
import { topPage } from '@/runtime/pages'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'
import { HOME } from './home'

type Target = Pick<RouteLocationNormalized, 'meta'>
/** Nothing: the page may open. False: it stays closed. A target: that page takes the place of the present one. */
type Verdict = void | false | RouteTarget & { replace: true }

const routeInterceptors: ((to: Target) => Verdict)[] = [
  function commissionOff({ meta }) {
    if (!meta.ofCommission || useSettingStore().hasPlugin('commission')) return
    const login = useLoginStore()
    if (login.isLogin) return { path: '/pagesOthers/pluginsInvalid', replace: true }
    login.setModal(true)
    return false
  },
  function switchedOff({ meta: { needs } }) {
    if (needs && !useSettingStore().systemSetting[needs]) return { path: HOME, replace: true }
  },
  function memberOrPhoneNeeded({ meta }) {
    const login = useLoginStore()
    if (topPage() && meta.needLogin && login.isLogin === false) {
      login.setModal(true)
      return meta.underLogin ? undefined : false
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
