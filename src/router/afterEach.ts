import type { RouteLocationNormalized } from 'vue-router'
import { loginApi } from '@/api/loginApi'
import { onPhone } from '@/platform/storage'
import { currentRoute } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { useCommissionSetStore } from '@/store/commissionSet'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'
import { WHITE_BLANK } from './guardChain'
import { BIND_PAGE } from './memberAudit'
import { replace } from './navigate'

type Route = RouteLocationNormalized

/** The buyer hasn't gone on in the meantime. */
const isOpen = ({ fullPath }: Route) => currentRoute()?.fullPath === fullPath

/** Staff pages are for verifiers; others are told so and led to the member centre. */
async function validateVerifyPerm(route: Route) {
  const setting = useSettingStore()
  const offered = setting.hasPlugin('verify') || setting.is_merchant
  if (!route.path.includes('/pagesWriteOff/') || (offered && await setting.getVerifySetting())) return
  toast('系统尚未启用核销功能', { duration: 3000 })
  setTimeout(() => isOpen(route) && replace('/pagesMember/index/index'), 3000)
}

/** Pages of the commission centre are for distributors of an open programme. */
async function isCommission(route: Route) {
  const { path, meta } = route
  if (!path.startsWith('/pagesCommission/') || !meta.isUse || !useLoginStore().isLogin) return
  const status = await useCommissionSetStore().getCommissionStatus()
  const instead = { noOpen: '/pagesCommission/default', noCommission: '/pagesCommission/apply/index', open: null }[status]
  if (instead && isOpen(route)) await replace(instead)
}

let lastRecord = ''

function subShopOf({ path, query }: Route) {
  if (path === '/pagesMerchant/index/index') return query.shop ?? onPhone.read('merchant__id')
  return path === '/pagesGoods/detail/index' ? undefined : query.sub_shop_id
}

function viewRecord(route: Route) {
  const { path: page, query } = route
  const sub_shop_id = subShopOf(route)
  const record = { page, ...(Object.keys(query).length && { params: query }), ...(sub_shop_id && { sub_shop_id }) }
  if (JSON.stringify(record) === lastRecord) return
  lastRecord = JSON.stringify(record)
  return loginApi.viewRecord(record, { errorToast: false })
}

const NEVER_FORCED = ['/pagesLogin/register', '/pagesLogin/index', '/pagesLogin/setPass']

/** Opens the login or phone question for a page that needs it, and closes one that was left open. */
async function checkLogin({ path, meta }: Route) {
  const login = useLoginStore()
  const isLogin = await login.knownLogin()
  const forced = useSettingStore().forcesLogin && !NEVER_FORCED.includes(path)
  login.setModal((!isLogin && Boolean(forced || meta.needLogin)) || login.hasBindBySence(meta.bindSence))
}

async function findRegisterInfo({ path }: Route) {
  const login = useLoginStore()
  if (login.isLogin && useSettingStore().mustRegister && path !== BIND_PAGE) await login.getRegisterInfo()
}

/** What follows each navigation; nobody waits for it, and a failure changes nothing for the buyer. */
export function afterEach(route: Route) {
  if (WHITE_BLANK.includes(route.path)) return
  void Promise.allSettled([validateVerifyPerm(route), isCommission(route), viewRecord(route), checkLogin(route), findRegisterInfo(route)])
  const setting = useSettingStore()
  if (!setting.channelStatus.wxapp_setting) setting.getChannelStatus().catch(() => {})
}
