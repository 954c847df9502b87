/*
 * Builds the code exchange calls from their paths alone; exchangeCode is the one post.
 */
import { get, post } from './http/operation'

export const douyinCodeApi = {
  getShopList: get('/apps/douyinCode/exchange/shop-list'),
  exchangeCode: post('/apps/douyinCode/exchange/exchange'),
  myCodeList: get('/apps/douyinCode/my/list'),
  codeSetting: get('/apps/douyinCode/index/get-set'),
}
