/*
 * Builds the commission team calls; saving the name, registering and applying are posts, the rest
 * gets. No entry describes the fields of its reply.
 */
import { get, post } from './http/operation'

/**
 * The empty object holds the place of the field readers, so that the cache option lands third. Of
 * the gets, leaderRights, applyDetail and applyInfo set no cache.
 */
export const commissionTeamApi = {
  homeInfo: get('/apps/commissionTeam/index/index', {}, { cache: 100 }),
  saveTeamName: post('/apps/commissionTeam/index/save-team-name'),
  registerInfo: get('/apps/commissionTeam/register/index', {}, { cache: 100 }),
  registerSubmit: post('/apps/commissionTeam/register/submit'),
  withdrawList: get('/apps/commissionTeam/apply/get-list', {}, { cache: 100 }),
  withdrawWaitCheck: get('/apps/commissionTeam/apply/get-wait-check', {}, { cache: 100 }),
  orderList: get('/apps/commissionTeam/order/list', {}, { cache: 100 }),
  getCommissionTotal: get('/apps/commissionTeam/order/get-commission-total', {}, { cache: 100 }),
  leaderRights: get('/apps/commissionTeam/leader/rights'),
  applyDetail: get('/apps/commissionTeam/apply/detail'),
  applyInfo: get('/apps/commissionTeam/apply/index'),
  applySubmit: post('/apps/commissionTeam/apply/submit'),
  childTeam: get('/apps/commissionTeam/leader/child-team', {}, { cache: 100 }),
  myChild: get('/apps/commissionTeam/leader/child-list', {}, { cache: 100 }),
  childTotal: get('/apps/commissionTeam/leader/child-total', {}, { cache: 100 }),
}
