/*
 * Gathers the calls about member cards: their options, opening and paying, rewards, codes and
 * records. Two entries are the very operations of `generalApi`, so a change to their path, fields
 * or options there applies here too. The calls declared here set no `cache` and are sent afresh
 * unless a caller passes one.
 */
import { generalApi } from './generalApi'
import { get, post } from './http/operation'

export const memberCardApi = {
  getMemberCardInfo: generalApi.getMemberCardInfo,
  getMemberCardOption: get('/apps/memberCard/index/get-member-card-option-detail'),
  memberCardConfirm: post('/apps/memberCard/open-member-card/confirm'),
  getMemberCardPayType: get('/apps/memberCard/open-member-card/index'),
  memberCardPay: post('/apps/memberCard/open-member-card/pay'),
  memberCardCheck: generalApi.memberCardCheck,
  receiveCoupon: post('/apps/memberCard/reward/receive-coupon'),
  receiveDraw: post('/apps/memberCard/reward/receive-luck-draw'),
  exchangeCode: post('/apps/memberCard/open-member-card/exchange-code'),
  getOrderList: get('/apps/memberCard/record/order-log-list'),
  getIviterList: get('/apps/memberCard/record/inviter-log-list'),
  getWxappQrcode: get('/apps/memberCard/index/get-wxapp-qrcode'),
  getExchangeCodeByid: get('/apps/memberCard/open-member-card/get-exchange-code-by-id'),
}
