/*
 * Requests for verifying what was bought: finding it by code or order, confirming it, and reading
 * the log. Each asks for a login; the empty record holds the place of the fields, since options
 * come third.
 */
import { get } from './http/operation'

export const writeOffApi = {
  getDetailByCode: get('/apps/verify/verify/index/get-detail-by-code', {}, { needLogin: true }),
  getDetailById: get('/apps/verify/verify/index/get-detail-by-order-id', {}, { needLogin: true }),
  getListByCrond: get('/apps/verify/verify/index/log', {}, { needLogin: true }),
  commitVerify: get('/apps/verify/verify/index/confirm-verify', {}, { needLogin: true }),
  getCouponDetail: get('/apps/verifyCoupon/index/log-detail', {}, { needLogin: true }),
  getDouyinDetail: get('/apps/douyinCode/verify/log-detail', {}, { needLogin: true }),
}
