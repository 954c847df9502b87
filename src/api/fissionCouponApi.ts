import { get, post } from './http/operation'

export const fissionCouponApi = {
  checkActivity: get('/apps/fissionCoupon/index/check-fission-coupon-order'),
  getActivityInfo: get('/apps/fissionCoupon/index/get-activity', {}, { cache: 100 }),
  receiveActivity: post('/apps/fissionCoupon/index/receive-coupon'),
}
