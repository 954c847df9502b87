/*
 * Builds the calls for the ec goods and their sharers, with readers for the list, the detail and
 * the sharer check.
 */
import { listOf, record } from '@/common/read'
import { get, later, post } from './http/operation'
import { ecGoods } from './records/creditGoods'

/**
 * A dynamic import inside a function: the module loads when that function is called, not with this
 * table.
 */
const page = later(() => import('./records/ecGoodsDetail'))

export const ecApi = {
  getEcGoodsList: get('/apps/ec/index/list', { data: record({ list: listOf(ecGoods) }) }),
  getEcGoodsDetail: get('/apps/ec/index/detail', page(({ ecGoodsDetail }) => ({ data: ecGoodsDetail }))),
  checkSharer: get('/apps/ec/sharer/check', page(({ sharerStatus }) => ({ data: sharerStatus }))),
  submitSharerForm: post('/apps/ec/sharer/submit'),
  getSharerCode: get('/apps/ec/sharer/get-code'),
  getWxappQrcode: get('/apps/ec/index/get-wxapp-qrcode'),
}
