import { get, post } from './http/operation'
import { orderApi } from './orderApi'

export const fissionCouponApi = {
  checkActivity: orderApi.getFissionCoupon,
  getActivityInfo: get('/apps/fissionCoupon/index/get-activity', {}, { cache: 100 }),
  receiveActivity: post('/apps/fissionCoupon/index/receive-coupon'),
}
