/*
 * Ties a phone number to a member once its SMS code is right. If another account holds the number,
 * bind changes neither account: it notes the number in the session and returns both, and
 * bindMember later needs that note to keep one and delete the other.
 */
import type { MemberCall } from '../server/call'
import type { Params } from '../server/params'
import { PHONE_TAKEN_CODE } from '@/api/http/resultCodes'
import { loginApi } from '@/api/loginApi'
import { refuse, serveMember } from '../server/serve'
import { isSmsCode } from './codes'
import { accountOf, memberByMobile, members } from './members'

function bind({ mobile = '', code }: Params, { member, session }: MemberCall) {
  if (!isSmsCode(session, mobile, code)) return refuse('短信验证码错误')
  const other = memberByMobile(mobile)
  // A member may bind the number they already have.
  if (other && other !== member) {
    session.provenMobile = mobile
    return { ...refuse('该手机号已绑定其他账号', PHONE_TAKEN_CODE), user: member, bind_user: other, bind_mobile: mobile }
  }
  member.mobile = mobile
  // The code is used up only on success.
  delete session.sms
  return {}
}

serveMember(loginApi.bindMobile, bind)
serveMember(loginApi.changeBind, (params, call) => {
  const answer = bind(params, call)
  // With another phone a refused member may ask the shop again.
  if (!('error' in answer) && params.reset_audit_status) accountOf(call.member).audit = 'waiting'
  return answer
})

serveMember(loginApi.bindMember, ({ select_member_id, discard_member_id, mobile }, { member, session }) => {
  const other = memberByMobile(mobile)
  // Ids are looked for among these two accounts alone, so no third one can be named.
  const chosen = [member, other].find(one => one?.id === select_member_id)
  const discarded = [member, other].find(one => one?.id === discard_member_id)
  // Only who has read the code on that phone may decide about the account that holds it.
  if (!mobile || session.provenMobile !== mobile || !chosen || !discarded || chosen === discarded) return refuse('账号信息已变化，请重新验证手机号')
  members.delete(discarded.id)
  chosen.mobile = mobile
  // The session may belong to the account just deleted, so it moves to the one that was kept.
  session.memberId = chosen.id
  delete session.provenMobile
  return {}
})
