/*
 * Builds the commission calls as one table of get and post operations. Most name only a path; the
 * few with a second argument say how fields of the reply are read. Paths come from several apps,
 * so two entries with the same ending, such as getDownLineList and getDownLineListGroup, still ask
 * different places.
 */
import { amount, flag, record } from '@/common/read'
import { get, post } from './http/operation'

/**
 * Options are the third argument, hence the empty object in getDownLineCount. payCommissionOrder
 * and finishCommissionOrder are gets like waitCommissionOrder, despite their names.
 */
export const commissionApi = {
  getDownLineList: get('/apps/commission/down-line/get-list'),
  getDownLineListGroup: get('/apps/commissionGroups/down-line/get-list'),
  getDownLineCount: get('/apps/commission/down-line/get-count', {}, { cache: 500 }),
  getRank: get('/apps/commission/rank/get', { open: flag }),
  waitCommissionOrder: get('/apps/commission/order/wait'),
  payCommissionOrder: get('/apps/commission/order/pay'),
  finishCommissionOrder: get('/apps/commission/order/finish'),
  getLevel: get('/apps/commission/level/get-list'),
  getLevelData: get('/apps/commission/level/get-detail'),
  getCommissionWithdraw: get('/apps/commission/withdraw', { data: record({ withdrawing_commission: amount }) }),
  getApplyWithdraw: get('/apps/commission/apply/index'),
  submitWithdraw: post('/apps/commission/apply/submit'),
  withdrawList: get('/apps/commission/withdraw/get-list'),
  getWaitSettlement: get('/apps/commission/statistics/wait-settlement/get-list'),
  getWaitSettlementTotal: get('/apps/commission/statistics/wait-settlement/get-total'),
  getApplyData: get('/apps/commission/register'),
  submitApply: post('/apps/commission/register/submit'),
  getRelation: get('/apps/competeCommission/index/relation-count'),
  getCommissionIntegral: get('/apps/commission/withdraw/integral'),
  getQrcode: get('/apps/commissionGroups/index/get-qrcode'),
  uploadQrcode: post('/apps/commissionGroups/index/set-qrcode'),
  getCommissionFissionDwonLineList: get('/apps/commissionFission/down-line/get-list'),
}
