import { listOf, record } from '@/common/read'
import { get, post } from './http/operation'
import { ecGoods } from './records/creditGoods'

export const ecApi = {
  getEcGoodsList: get('/apps/ec/index/list', { data: record({ list: listOf(ecGoods) }) }),
  getEcGoodsDetail: get('/apps/ec/index/detail'),
  checkSharer: get('/apps/ec/sharer/check'),
  submitSharerForm: post('/apps/ec/sharer/submit'),
  getSharerCode: get('/apps/ec/sharer/get-code'),
  getWxappQrcode: get('/apps/ec/index/get-wxapp-qrcode'),
}
