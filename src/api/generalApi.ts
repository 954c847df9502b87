/*
 * Gathers calls of many apps, from favorites and member cards to merchants, draws and payments, in
 * one table of operations. An entry names its path, then the readers for the reply's fields, then
 * its options. Readers come either from records imported at the top or from modules imported later
 * through a wrapper. Other tables borrow from here: creditDrawApi takes its three draw operations
 * from this one.
 */
import { amount, flag, listOf, number, record, text } from '@/common/read'
import { get, later, post } from './http/operation'
import { merchantTemplate } from './records/decoration'
import { giftSetting } from './records/settings'

/**
 * Each of these wraps a dynamic import, so the record modules are not pulled in with this table. A
 * static import of the same module here would undo that.
 */
const articles = later(() => import('./records/article'))
const commissions = later(() => import('./records/commission'))
const merchants = later(() => import('./records/merchant'))
const paid = later(() => import('./records/paidOrder'))
const memberCards = later(() => import('./records/memberCard'))

/**
 * One operation under two names, getMerchantByPosition and getMerchantByIds, so a change to its
 * path or readers reaches both. getMerchantByServiceType reads the same two fields but has a path
 * of its own.
 */
const merchantsById = get('/goods/shop/get-shop-by-id', merchants(({ localMerchant }) => ({ total: number, list: listOf(localMerchant) })))

/**
 * Where the fields sit differs from entry to entry and must match the reply: checkPayStatus reads
 * success at the top, while gifCardCheckPay reads status inside data. Likewise commissionSetting
 * and commissionData serve as the whole set of readers, but commissionAgreement stands under data.
 * Keys are case-sensitive, so tradeNO has to keep its capitals.
 */
export const generalApi = {
  cancelFavorite: post('/apps/article/favorite/cancel'),
  favoriteList: get('/apps/article/favorite/list'),
  getDropSet: get('/apps/dropShip/index/get-setting', { wap_template: number, status: number }),
  gifCardCheckPay: post('/apps/giftCard/center/check-pay', { data: record({ status: flag, id: text }) }),
  giftCardSetting: get('/apps/giftCard/index/get-set', { data: giftSetting }),
  getSignInfo: get('/apps/creditSign/index/list'),
  getMemberCardInfo: get('/apps/memberCard/index', memberCards(({ memberCard }) => ({ data: memberCard }))),
  getCommissionMemberCardInfo: get('/apps/memberCard/index/get-member-card'),
  getOrderDraw: get('/apps/consumeDraw/index/get-order-draw', paid(({ orderDraw }) => ({ data: orderDraw }))),
  getRechargeDraw: get('/apps/consumeDraw/index/get-recharge-draw'),
  getRecharge: get('/apps/consumeDraw/index/get-recharge'),
  getCreditOrderDraw: get('/apps/creditDraw/index/get-order-draw'),
  getCreditRechargeDraw: get('/apps/creditDraw/index/get-recharge-draw'),
  getCreditRecharge: get('/apps/creditDraw/index/get-recharge'),
  getQrcode: get('/apps/commission/qr-code/get'),
  getWxappQrcode: get('/apps/commission/qr-code/get-wxapp'),
  commissionSet: get('/apps/commission/index/get-set', commissions(({ commissionSetting }) => commissionSetting), { cache: 100 }),
  getCommissionStatus: get('/apps/commission/index/commission-status', { is_open: flag }),
  allCommissionOrder: get('/apps/commission/order/all', {}, { cache: 100 }),
  getCommissionData: get('/apps/commission/index', commissions(({ commissionData }) => commissionData), { cache: 100 }),
  getCommissionAgreement: get('/apps/commission/index/agreement', commissions(({ commissionAgreement }) => ({ data: commissionAgreement }))),
  getMerchantInfo: get('/apps/merchant/merchant/info/get', merchants(({ merchant }) => ({ data: merchant }))),
  getMerchantsList: get('/apps/merchant/merchant/list/index', merchants(({ merchantRow }) => ({ list: listOf(merchantRow) }))),
  getCommissionPosterIndex: get('/apps/merchant/commission/poster/index'),
  getSettledSetting: get('/apps/merchant/settled/index/get-settings'),
  getMerchantTemp: get('/apps/merchant/merchant/info/get-template-setting', { data: record({ template_setting: merchantTemplate }) }),
  getSettledInfo: get('/apps/merchant/settled/index/index'),
  checkPayStatus: post('/apps/merchant/settled/order/get-status', { success: flag }),
  getArticleList: get('/apps/article/list/list', articles(({ article }) => ({ list: listOf(article) }))),
  getCreditDrawData: get('/apps/creditDraw/index/get'),
  creditDraw: post('/apps/creditDraw/join/join'),
  receive: post('/apps/creditDraw/join/receive'),
  getAliInfo: get('/pay/index/get-pay-order', { data: record({ shop_name: text, pay_price: amount, order_no: text, create_time: text }) }),
  getAlipayTrade: post('/pay/index/pay-alipay', { data: record({ tradeNO: text }) }),
  memberCardCheck: post('/apps/memberCard/open-member-card/check'),
  inviterPop: get('/apps/inviterReward/index/invitee-pop', { data: flag }),
  getCommissionFissiongetSet: get('/apps/commissionFission/index/get-set'),
  adSend: post('/apps/ad/op/send'),
  getAdSendInfo: get('/apps/ad/index/get-info', { total: number }),
  getMerchantByPosition: merchantsById,
  getMerchantByServiceType: get('/goods/shop/get-shop-by-type', merchants(({ localMerchant }) => ({ total: number, list: listOf(localMerchant) }))),
  getMerchantByIds: merchantsById,
  getFreeCouponSet: get('/member/coupon/get-free-coupon-set'),
}
