/*
 * Answers for a member's own profile, the audit of new members, the daily sign-in and the app's
 * version. Most handlers get the member from the call and change it in place, while the audit's
 * state lives in the record that accountOf returns.
 */
import { generalApi } from '@/api/generalApi'
import { memberApi } from '@/api/memberApi'
import { flag } from '@/common/read'
import { version } from '../../package.json'
import { refuse, serve, serveMember } from '../server/serve'
import { accountOf } from './members'
import { registerForm } from './registration'

serveMember(memberApi.getUserInfo, (_, { member, shop }) => ({
  data: { ...member, coupon_total: member.coupon_num },
  merchant: { is_settled: shop.kind === 'merchants', app_id: 'wx2001' },
  register_form: registerForm(shop),
  gift_card: { active_count: 1 },
  is_verify: member.is_verify ?? '0',
}))

/**
 * The only fields a member may change here; anything else in the request, such as mobile or id, is
 * left out.
 */
const profile = ['avatar', 'nickname', 'birth_year', 'birth_month', 'birth_day', 'province', 'city', 'area']

serveMember(memberApi.changeUserInfo, (params, { member }) => {
  // A field that was not sent keeps its value, but one sent empty overwrites it.
  Object.assign(member, Object.fromEntries(profile.filter(field => field in params).map(field => [field, params[field]])))
  return {}
})

/** A shop that audits its members lets the new ones wait; the audit's state is told as a result code. */
const audits = { waiting: refuse('您的注册申请正在审核中', 211302), refused: refuse('您的注册申请未通过', 211303), passed: refuse('审核已通过', 211304) }

// An empty answer means that the shop has no audit; otherwise even a passed audit is told through
// refuse.
serveMember(memberApi.getAuditStatus, (_, { member, shop: { settings } }) =>
  flag(settings.member_audit_status) ? audits[accountOf(member).audit] : {})

serveMember(memberApi.changeAuditStatus, (_, { member }) => {
  accountOf(member).audit = 'waiting'
  return {}
})

/** Every member may sign in each day. */
serveMember(generalApi.getSignInfo, () => ({}))

serve(memberApi.checkAppVersion, () => ({ data: { version, description: '修复已知问题', download_url: '' } }))
