/*
 * Ties assorted server paths to request functions made by `get` and `post`. Where a second
 * argument is given, it names fields of the reply and the reader for each; the others describe no
 * fields.
 */
import { anything, flag, record, text } from '@/common/read'
import { get, post } from './http/operation'

export const othersApi = {
  getNoticeDetail: get('/notice/get-notice'),
  getNoticeTemId: post('/apps/notice/index'),
  getCustomServiceParams: get('/apps/customerService/index', { url: text, settings: anything }),
  getWxAppLink: get('/apps/wxappSkip/index'),
  updateClientId: post('/apps/uniapp/member/account/update-client-id'),
  getDistance: get('/index/get-distance', { data: text }),
  getWxappNoticeTemId: get('/index/get-notice-template'),
  getTlvLink: get('/apps/telvo/index/create-link', { link: record({ url: text, error: flag }) }),
}
