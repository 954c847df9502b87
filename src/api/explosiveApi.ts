/*
 * Builds the explosive commission calls from their paths alone; paying and checking the payment
 * are posts, the rest gets.
 */
import { get, post } from './http/operation'

export const explosiveApi = {
  getExplosiveInfo: get('/apps/commissionExplosive/index/detail'),
  getInviteeInfo: get('/apps/commissionExplosive/index/my'),
  getWechatUrl: get('/apps/commissionExplosive/index/get-wxapp-qrcode'),
  payConfirm: post('/apps/commissionExplosive/pay/pay'),
  checkPay: post('/apps/commissionExplosive/pay/check'),
}
