/*
 * Offers two GET calls, sent afresh unless a caller passes `cache`.
 */
import { get } from './http/operation'

export const ladderApi = {
  getLadderData: get('/apps/commissionAssessment/index/data'),
  getLadderList: get('/apps/commissionAssessment/index/list'),
}
