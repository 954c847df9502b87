/*
 * Gathers the calls for logging in, registering, passwords and binding a phone. Fields are
 * described only for the few answers that have some to read. A successful post to
 * `/member/index/...` drops the kept answers of that whole area.
 */
import { flag, maybe, text } from '@/common/read'
import { get, post } from './http/operation'
import { member } from './records/member'

/** With 211265 the server tells whose the phone is. */
const hadBound = { user: maybe(member), bind_user: maybe(member), bind_mobile: text }

/**
 * `checkLogin` sets `needCache: false`, so its answer is not reused even when a caller passes only
 * `cache`. Both calls that bind a phone share `hadBound`.
 */
export const loginApi = {
  login: get('/client/wx-app/wx-app-login'),
  getAuth: get('/member/index/auth'),
  postAuth: post('/member/index/auth'),
  postAppAuth: post('/apps/uniapp/member/account/wechat-login'),
  getLogin: post('/member/index/login'),
  getCapture: get('/member/index/get-capture', { image: text }),
  sendSms: post('/member/index/send-sms'),
  toRegister: post('/member/index/register'),
  loginByCode: post('/member/index/login-by-code'),
  resetPass: post('/member/index/forget-password'),
  changePW: post('/member/index/change-password'),
  bindMobile: post('/member/index/bind-mobile', hadBound),
  bindMember: post('/member/index/merge-member'),
  validateCode: post('/member/index/check-sms-code'),
  changeBind: post('/member/index/change-bind-mobile', hadBound),
  checkLogin: post('/member/index/get-login-status', { success: flag, member_id: text }, { needCache: false }),
  viewRecord: post('/index/view-record'),
  registerData: post('/member/index/register-data'),
  registerSearch: post('/member/index/register-search'),
}
