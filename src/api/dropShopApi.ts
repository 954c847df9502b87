/*
 * Builds the drop shipping calls. One record, dropShipInfo, reads both a list row and the detail;
 * the list sits with its total inside data.
 */
import { listOf, number, record } from '@/common/read'
import { get, post } from './http/operation'
import { dropShipInfo } from './records/dropShip'

export const dropShopApi = {
  getDropList: get('/apps/dropShip/index/list', { data: record({ list: listOf(dropShipInfo), total: number }) }),
  addDropInfo: post('/apps/dropShip/index/add'),
  getDropSeller: get('/apps/dropShip/index/detail', { data: dropShipInfo }),
  editDropSeller: post('/apps/dropShip/index/edit'),
}
