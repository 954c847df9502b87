import type { Member } from './records/member'
import { get, post } from './http/operation'

/** With 211265 the server tells whose the phone is. */
interface HadBound {
  user?: Member
  bind_user?: Member
  bind_mobile?: string
}

export const loginApi = {
  login: get('/client/wx-app/wx-app-login'),
  getAuth: get('/member/index/auth'),
  postAuth: post('/member/index/auth'),
  postAppAuth: post('/apps/uniapp/member/account/wechat-login'),
  getLogin: post('/member/index/login'),
  getCapture: get<{ image: string }>('/member/index/get-capture'),
  sendSms: post('/member/index/send-sms'),
  toRegister: post('/member/index/register'),
  loginByCode: post('/member/index/login-by-code'),
  resetPass: post('/member/index/forget-password'),
  changePW: post('/member/index/change-password'),
  bindMobile: post<HadBound>('/member/index/bind-mobile'),
  bindMember: post('/member/index/merge-member'),
  validateCode: post('/member/index/check-sms-code'),
  changeBind: post<HadBound>('/member/index/change-bind-mobile'),
  checkLogin: post<{ success: 0 | 1, member_id: string }>('/member/index/get-login-status', { needCache: false }),
  viewRecord: post('/index/view-record'),
  registerData: post('/member/index/register-data'),
  registerSearch: post('/member/index/register-search'),
}
