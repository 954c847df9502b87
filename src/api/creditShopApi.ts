import type { CreditGoodsRow } from './records/creditGoods'
import type { CreditClean } from './records/reward'
import { get } from './http/operation'

export const creditShopApi = {
  getCreditShopList: get<{ list: CreditGoodsRow[] }>('/apps/creditShop/index/list'),
  getCreditShopDetail: get('/apps/creditShop/index/detail'),
  getCreditShopOption: get('/apps/creditShop/index/get-option'),
  shopStatus: get('/apps/creditShop/index/get-set'),
  getWxQrcode: get('/apps/creditShop/index/get-wxapp'),
  getcreditClean: get<{ data: CreditClean }>('/apps/creditClean/index/get-tips'),
}
