import { get, post } from './http/operation'

export const creditDrawApi = {
  getCreditDrawData: get('/apps/creditDraw/index/get'),
  getWinningList: get('/apps/creditDraw/join/get-winning-list'),
  myWinningList: get('/apps/creditDraw/join/my-winning-list'),
  creditDraw: post('/apps/creditDraw/join/join'),
  receive: post('/apps/creditDraw/join/receive'),
}
