import { get } from './operation'

export const quickBuyApi = {
  getquickBuyInfo: get('/apps/quickBuy/index/get-detail'),
}
