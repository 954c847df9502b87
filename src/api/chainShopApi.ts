import type { ChainShopInfo } from './records/chainShop'
import { get } from './http/operation'

export const chainShopApi = {
  getChainShopOpen: get<{ data: boolean | number | string }>('/apps/chainShop/index/open'),
  getShopList: get<{ data: ChainShopInfo[] }>('/apps/chainShop/index/list'),
  getShopDetail: get<{ data: ChainShopInfo }>('/apps/chainShop/index/detail'),
  getRecommend: get<{ data: Partial<ChainShopInfo> }>('/apps/chainShop/index/recommend'),
}
