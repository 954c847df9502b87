import { get } from './http/operation'

export const quickBuyApi = {
  getquickBuyInfo: get('/apps/quickBuy/index/get-detail'),
}
