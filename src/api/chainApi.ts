/*
 * Builds four get operations from their paths alone, without field readers.
 */
import { get } from './http/operation'

export const chainApi = {
  getLeshuaInfo: get('/apps/leshua/index/index'),
  getFubeiInfo: get('/apps/fubei/index/index'),
  getAdaInfo: get('/apps/adaPay/index/index'),
  getMerchantInfo: get('/index/chain'),
}
