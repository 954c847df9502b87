/*
 * Offers one GET and three posts; a successful post drops kept answers under `/apps/liveCode`.
 */
import { get, post } from './http/operation'

export const liveCodeApi = {
  getDetail: get('/apps/liveCode/index/detail'),
  addScanRecord: post('/apps/liveCode/index/add-scan-record'),
  checkLocation: post('/apps/liveCode/index/check-location'),
  checkLuckDraw: post('/apps/liveCode/index/check-luck-draw'),
}
