/*
 * Builds the credit shop reads. The goods rows are read from the reply's own list field, whereas
 * the tips of getcreditClean, which belong to another app's path, are read from data.
 */
import { listOf } from '@/common/read'
import { get } from './http/operation'
import { creditGoods } from './records/creditGoods'
import { creditClean } from './records/reward'

export const creditShopApi = {
  getCreditShopList: get('/apps/creditShop/index/list', { list: listOf(creditGoods) }),
  getCreditShopDetail: get('/apps/creditShop/index/detail'),
  getCreditShopOption: get('/apps/creditShop/index/get-option'),
  shopStatus: get('/apps/creditShop/index/get-set'),
  getWxQrcode: get('/apps/creditShop/index/get-wxapp'),
  getcreditClean: get('/apps/creditClean/index/get-tips', { data: creditClean }),
}
