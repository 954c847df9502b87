/*
 * Logs members in by password or SMS code, registers new ones and changes passwords. All ways in
 * end in logIn, which writes the memberId into the session. Both ways to change a password end in
 * setPassword, which checks its format and marks the member as having one.
 */
import type { Call } from '../server/call'
import type { MallMember } from './members'
import { loginApi } from '@/api/loginApi'
import { refuse, serve, serveMember } from '../server/serve'
import { isSmsCode } from './codes'
import { accountOf, addMember, memberByLogin, memberByMobile } from './members'
import { asksForMore } from './registration'

function logIn({ session }: Call, member: MallMember) {
  session.memberId = member.id
  // Clearing sms belongs to a successful login; the refusals return before they get here.
  delete session.sms
  return {}
}

serve(loginApi.checkLogin, (_, { member }) => ({ success: member ? 1 : 0, member_id: member?.id ?? '' }))

serve(loginApi.getLogin, ({ mobile, password }, call) => {
  const member = memberByLogin(mobile)
  // A member may have registered without a password, so a blank one has to fail before the
  // comparison.
  return member && password && accountOf(member).password === password ? logIn(call, member) : refuse('手机号或密码错误')
})

serve(loginApi.loginByCode, ({ mobile, code }, call) => {
  if (!isSmsCode(call.session, mobile, code)) return refuse('短信验证码错误')
  const member = memberByMobile(mobile)
  return member ? logIn(call, member) : refuse('该手机号还没有注册')
})

serve(loginApi.toRegister, ({ mobile = '', code, password, register_and_login }, call) => {
  if (!isSmsCode(call.session, mobile, code)) return refuse('短信验证码错误')
  if (memberByMobile(mobile)) return refuse('该手机号已注册，请直接登录')
  // 10 means that the shop still waits for its form or group; registerData raises it to 20.
  const member = addMember({ mobile, register_form_status: asksForMore(call.shop) ? 10 : 0 }, { password })
  return register_and_login === '1' ? logIn(call, member) : {}
})

function setPassword(member: MallMember, password = '') {
  // 'abc 12' fails for its space, 'abc12' for its length.
  if (!/^\S{6,20}$/.test(password)) return refuse('密码需为 6 到 20 位')
  accountOf(member).password = password
  member.has_password = 1
  return {}
}

serve(loginApi.resetPass, ({ mobile, code, password }, { session }) => {
  const member = memberByMobile(mobile)
  if (!isSmsCode(session, mobile, code)) return refuse('短信验证码错误')
  return member ? setPassword(member, password) : refuse('该手机号还没有注册')
})

serveMember(loginApi.changePW, ({ old_password = '', password }, { member }) =>
  accountOf(member).password === old_password ? setPassword(member, password) : refuse('原密码错误'))
