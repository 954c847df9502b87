import type { RouteLocationNormalized } from 'vue-router'
import { targetOf } from '@/common/route'
import { isOn } from '@/common/value'
import { inThisRun, onPhone } from '@/platform/storage'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'
import { HOME } from './home'

interface Facts {
  to: RouteLocationNormalized
  from: string
  /** The shop audits its members. */
  auditOn: boolean
  isLogin: boolean
  /** The member still has to fill in the registration form. */
  mustRegister: boolean
  /** The member's registration waits for the shop, or was refused. */
  underAudit: boolean
  /** A phone binding is under way. */
  binding: boolean
  /** The member has seen the notice about the audit. */
  noticed: boolean
}

const AUDIT_PAGE = '/pagesMemberAudit/index'
export const REGISTER_PAGE = '/pagesLogin/registerInfo'
export const BIND_PAGE = '/pagesMember/bindTel/mobile'

/** Where an audit or an unfinished registration leads: a page, true to open what was asked for, nothing when neither applies. */
export function auditOutcome({ to: { path, meta }, from, auditOn, isLogin, mustRegister, underAudit, binding, noticed }: Facts) {
  const goTo = (page: string, opensToo = false) => path === page || opensToo ? true : page

  if (auditOn && !isLogin && !['/pagesLogin/dealWechat', '/pagesDownload/index'].includes(path))
    return goTo(AUDIT_PAGE, meta.noAudit)
  if (auditOn && isLogin && binding && from !== BIND_PAGE && path !== '/pagesMemberAudit/audit')
    return
  if (isLogin && !binding && mustRegister && from !== REGISTER_PAGE && ![BIND_PAGE, '/pagesMember/bindTel/hadBound'].includes(path))
    return goTo(REGISTER_PAGE)
  if (isLogin && underAudit && !noticed && !['/pagesMember/bindTel/change', REGISTER_PAGE].includes(path))
    return goTo('/pagesMemberAudit/audit')
  if (path === AUDIT_PAGE && (!auditOn || (isLogin && !underAudit)))
    return HOME
}

/** Who is about to pay by a scanned code comes back to it after the registration. */
export function rememberPayment(route: Pick<RouteLocationNormalized, 'path' | 'query'>) {
  if (route.path === '/pagesUniPay/index') useLoginStore().beforeRegistRoute = targetOf(route)
}

export async function getMemberAudit(to: RouteLocationNormalized, from: RouteLocationNormalized) {
  const login = useLoginStore()
  const setting = useSettingStore()
  const isLogin = await login.knownLogin()
  // Until the member is known, nobody can tell what is missing.
  if (isLogin && setting.mustRegister && login.isBind === null) await login.refreshMember().catch(() => {})
  const outcome = auditOutcome({
    to,
    from: from.path,
    auditOn: setting.hasPlugin('memberAudit') && isOn(setting.systemSetting.member_audit_status),
    isLogin,
    mustRegister: login.registerFormPending,
    underAudit: Boolean(onPhone.read('auditStatus')),
    binding: Boolean(onPhone.read('bindMobile')),
    noticed: Boolean(inThisRun.read('notice')),
  })
  if (outcome === REGISTER_PAGE) rememberPayment(to)
  return outcome
}
