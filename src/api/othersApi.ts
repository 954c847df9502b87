import { get, post } from './http/operation'

export const othersApi = {
  getNoticeDetail: get('/notice/get-notice'),
  getNoticeTemId: post('/apps/notice/index'),
  getCustomServiceParams: get<{ url?: string, settings?: Record<string, unknown> }>('/apps/customerService/index'),
  getWxAppLink: get('/apps/wxappSkip/index'),
  updateClientId: post('/apps/uniapp/member/account/update-client-id'),
  getDistance: get('/index/get-distance'),
  getWxappNoticeTemId: get('/index/get-notice-template'),
  getTlvLink: get<{ link: { url: string, error?: unknown }, corp_id: string }>('/apps/telvo/index/create-link'),
}
