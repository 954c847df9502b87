import type { RouteLocationNormalized } from 'vue-router'
import { same } from '@/common/value'
import { topPage } from '@/runtime/pages'
import { config } from '@/settings'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'

type Target = Pick<RouteLocationNormalized, 'path' | 'meta'>
/** Nothing: the page may open. False: it stays closed. A path: that page opens in its place. */
type Verdict = void | false | { path: string, query?: Record<string, string> }

const CLOSE_PAGE = '/pagesOthers/close/close'
/** These pages open behind the login box. */
const OPEN_UNDER_LOGIN = ['/pagesLiveCode/index', '/pagesArticle/detail/index']
const WITHDRAW_PAGES = ['/pagesMember/withdraw/index', '/pagesMember/record/index']

const routeInterceptors: ((to: Target) => Verdict)[] = [
  function shopClosed() {
    if (useSettingStore().closeStatus) return { path: CLOSE_PAGE, query: { from: 'shopIsClosed' } }
  },
  function noShop() {
    if (config.shop_id === 0) return { path: CLOSE_PAGE, query: { from: 'noMall' } }
  },
  function commissionOff({ path }) {
    if (!path.startsWith('/pagesCommission') || useSettingStore().hasPlugin('commission')) return
    const login = useLoginStore()
    if (login.isLogin) return { path: '/pagesOthers/pluginsInvalid' }
    login.setModal(true)
    return false
  },
  function moneySwitchedOff({ path }) {
    const { recharge_state, withdraw_state } = useSettingStore().systemSetting
    const closed = (recharge_state === '0' && path === '/pagesMember/recharge/index')
      || (withdraw_state === '0' && WITHDRAW_PAGES.includes(path))
    if (closed) return { path: '/pages/index/index' }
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
  if (to.path === CLOSE_PAGE) return
  for (const intercept of routeInterceptors) {
    const verdict = intercept(to)
    if (verdict === false || (verdict && !same(verdict.path, to.path))) return verdict
  }
}
