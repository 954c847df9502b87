/*
 * Ties the paths under `/apps/pick` to request functions: checks, activation, coupons and
 * submitted reviews are posted, while cards, lists and details are fetched. No entry describes its
 * reply, so callers get no field readers from here.
 */
import { get, post } from './http/operation'

export const pickApi = {
  accountCheck: post('/apps/pick/index/check'),
  validCardCode: post('/apps/pick/index/qrcode-check'),
  activateBind: post('/apps/pick/index/activate'),
  activateDetail: get('/apps/pick/my/member-card-detail'),
  myCardList: get('/apps/pick/my/member-card-list'),
  getCoupon: post('/apps/pick/my/get-coupon'),
  preOrderCreate: post('/apps/pick/my/check-goods'),
  getHasPickCustom: get('/apps/pick/index/has-pick-custom'),
  submitReview: post('/apps/pick/index/submit-review'),
  getReviewList: get('/apps/pick/my/review-list'),
  getPickDetail: get('/apps/pick/index/get-by-log-id'),
  activateLogBind: post('/apps/pick/index/activate-by-log-id'),
}
