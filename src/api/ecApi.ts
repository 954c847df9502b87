import type { EcGoodsRow } from './records/creditGoods'
import { get, post } from './http/operation'

export const ecApi = {
  getEcGoodsList: get<{ data: { list: EcGoodsRow[] } }>('/apps/ec/index/list'),
  getEcGoodsDetail: get('/apps/ec/index/detail'),
  checkSharer: get('/apps/ec/sharer/check'),
  submitSharerForm: post('/apps/ec/sharer/submit'),
  getSharerCode: get('/apps/ec/sharer/get-code'),
  getWxappQrcode: get('/apps/ec/index/get-wxapp-qrcode'),
}
