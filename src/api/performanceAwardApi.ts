/*
 * Ties three GET paths under `/apps/performanceAward` to request functions, without describing
 * reply fields.
 */
import { get } from './http/operation'

export const performanceAwardApi = {
  getPerActData: get('/apps/performanceAward/index/data'),
  getPerActList: get('/apps/performanceAward/index/list'),
  getPerActEndList: get('/apps/performanceAward/index/end-list'),
}
