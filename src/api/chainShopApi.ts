/*
 * Builds the chain shop reads. List, detail and recommendation share one record, so a change to
 * chainShop reaches all three.
 */
import { flag, listOf } from '@/common/read'
import { get } from './http/operation'
import { chainShop } from './records/chainShop'

export const chainShopApi = {
  getChainShopOpen: get('/apps/chainShop/index/open', { data: flag }),
  getShopList: get('/apps/chainShop/index/list', { data: listOf(chainShop) }),
  getShopDetail: get('/apps/chainShop/index/detail', { data: chainShop }),
  getRecommend: get('/apps/chainShop/index/recommend', { data: chainShop }),
}
