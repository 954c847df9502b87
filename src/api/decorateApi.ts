import type { BottomMenu, Decoration, LatestOrder, Notice } from './records/decoration'
import type { FormDetail } from './records/form'
import { get, post } from './http/operation'

export const decorateApi = {
  decorateNewIndex: get<{ page?: Decoration }>('/decorate/index/page'),
  decorateNewMenu: get<{ menu: { content?: Partial<BottomMenu> } | null }>('/decorate/index/menu'),
  getNotices: get<{ list: Notice[] }>('/decorate/index/notices'),
  getLatestOrders: get<{ list: LatestOrder[] }>('/decorate/index/latest-orders'),
  getFormDetail: get<{ data?: FormDetail }>('/decorate/index/form'),
  saveDiyForm: post('/decorate/index/save-diy-form'),
  saveSettingForm: post('/decorate/index/save-setting-form'),
  getGoodPoster: get('/decorate/index/good-poster'),
  getFollowPoster: get('/decorate/index/follow-poster'),
  getCommissionPoster: get('/decorate/index/commission-poster'),
}
