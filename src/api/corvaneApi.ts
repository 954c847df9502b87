/*
 * Builds the corvane calls from their paths alone. The lists and both checks are gets, and confirm
 * is the one post.
 */
import { get, post } from './http/operation'

export const corvaneApi = {
  getPollutantList: get('/apps/corvane/index/get-pollutant-list'),
  checkLimit: get('/apps/corvane/index/check-value-limit'),
  getConnectionList: get('/apps/corvane/index/get-connection-list'),
  getMaskTypeList: get('/apps/corvane/index/get-mask-type-list'),
  getProductList: get('/apps/corvane/index/get-filter-box-list'),
  checkTemperature: get('/apps/corvane/index/check-temperature'),
  confirm: post('/apps/corvane/index/confirm'),
}
