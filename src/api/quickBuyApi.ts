/*
 * Fetches the quick buy detail, with `quickBuyInfo` reading its `data`.
 */
import { get } from './http/operation'
import { quickBuyInfo } from './records/quickBuy'

export const quickBuyApi = {
  getquickBuyInfo: get('/apps/quickBuy/index/get-detail', { data: quickBuyInfo }),
}
