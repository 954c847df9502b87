/*
 * Builds the shared coupon calls and borrows checkActivity from orderApi. In getActivityInfo the
 * itself option names the declared field, shared.
 */
import { get, later, post } from './http/operation'
import { orderApi } from './orderApi'

const coupons = later(() => import('./records/fissionCoupon'))

export const fissionCouponApi = {
  checkActivity: orderApi.getFissionCoupon,
  getActivityInfo: get('/apps/fissionCoupon/index/get-activity', coupons(({ sharedCoupons }) => ({ shared: sharedCoupons })), { cache: 100, itself: 'shared' }),
  receiveActivity: post('/apps/fissionCoupon/index/receive-coupon'),
}
