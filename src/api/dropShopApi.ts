import { get, post } from './http/operation'

export const dropShopApi = {
  getDropList: get('/apps/dropShip/index/list'),
  addDropInfo: post('/apps/dropShip/index/add'),
  getDropSeller: get('/apps/dropShip/index/detail'),
  editDropSeller: post('/apps/dropShip/index/edit'),
}
