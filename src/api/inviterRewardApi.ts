/*
 * Offers three GET calls without described fields, sent afresh unless a caller passes `cache`.
 */
import { get } from './http/operation'

export const inviterRewardApi = {
  getInviterInfo: get('/apps/inviterReward/index/detail'),
  getInviteeInfo: get('/apps/inviterReward/index/invitee-detail'),
  getWechatUrl: get('/apps/inviterReward/index/get-wxapp-qrcode'),
}
