/*
 * Builds the calls for page designs, the bottom menu, notices, forms and posters, with records for
 * the replies that have a fixed shape.
 */
import { listOf, maybe, record } from '@/common/read'
import { get, post } from './http/operation'
import { bottomMenu, decoration, latestOrder, notice } from './records/decoration'
import { formDetail } from './records/form'

/**
 * homeCalls takes the endpoints of decorateNewIndex and decorateNewMenu, so a new path there also
 * changes the early calls.
 */
export const decorateApi = {
  decorateNewIndex: get('/decorate/index/page', { page: maybe(decoration) }),
  decorateNewMenu: get('/decorate/index/menu', { menu: record({ content: bottomMenu }) }),
  getNotices: get('/decorate/index/notices', { list: listOf(notice) }),
  getLatestOrders: get('/decorate/index/latest-orders', { list: listOf(latestOrder) }),
  getFormDetail: get('/decorate/index/form', { data: formDetail }),
  saveDiyForm: post('/decorate/index/save-diy-form'),
  saveSettingForm: post('/decorate/index/save-setting-form'),
  getGoodPoster: get('/decorate/index/good-poster'),
  getFollowPoster: get('/decorate/index/follow-poster'),
  getCommissionPoster: get('/decorate/index/commission-poster'),
}
