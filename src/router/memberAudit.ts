import type { RouteLocationNormalized } from 'vue-router'
import { targetOf } from '@/common/route'
import { inThisRun, onPhone } from '@/platform/storage'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'
import { HOME } from './home'

interface Facts {
  to: Pick<RouteLocationNormalized, 'path' | 'meta'>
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

export const AUDIT_PAGE = '/pagesMemberAudit/index'
export const REGISTER_PAGE = '/pagesLogin/registerInfo'
export const BIND_PAGE = '/pagesMember/bindTel/mobile'

/** Where an audit or an unfinished registration leads: a page, true to open what was asked for, nothing when neither applies. */
export function auditOutcome({ to: { path, meta }, from, auditOn, isLogin, mustRegister, underAudit, binding, noticed }: Facts) {
  const goTo = (page: string, opensToo = false) => path === page || opensToo ? true : page

  if (meta.skipsAudit) return
  if (auditOn && !isLogin) return goTo(AUDIT_PAGE, meta.noAudit)
  if (auditOn && binding && from !== BIND_PAGE) return
  if (isLogin && !binding && mustRegister && from !== REGISTER_PAGE && !meta.unregistered) return goTo(REGISTER_PAGE)
  if (isLogin && underAudit && !noticed && !meta.unapproved) return goTo('/pagesMemberAudit/audit')
  if (path === AUDIT_PAGE && (!auditOn || (isLogin && !underAudit))) return HOME
}

/** Who is about to pay by a scanned code comes back to it after the registration. */
export function rememberPayment(route: Pick<RouteLocationNormalized, 'path' | 'query' | 'meta'>) {
  if (route.meta.resumes) useLoginStore().beforeRegistRoute = targetOf(route)
}

export function getMemberAudit(to: RouteLocationNormalized, from: RouteLocationNormalized) {
  const login = useLoginStore()
  const setting = useSettingStore()
  const outcome = auditOutcome({
    to,
    from: from.path,
    auditOn: setting.hasPlugin('memberAudit') && setting.systemSetting.member_audit_status,
    isLogin: Boolean(login.isLogin),
    mustRegister: login.registerFormPending,
    underAudit: Boolean(onPhone.read('auditStatus')),
    binding: Boolean(onPhone.read('bindMobile')),
    noticed: Boolean(inThisRun.read('notice')),
  })
  if (outcome === REGISTER_PAGE) rememberPayment(to)
  return outcome
}
