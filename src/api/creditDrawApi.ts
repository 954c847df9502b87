/*
 * Adds two winning lists to three operations borrowed from generalApi, where any change to those
 * three belongs.
 */
import { generalApi } from './generalApi'
import { get } from './http/operation'

export const creditDrawApi = {
  getCreditDrawData: generalApi.getCreditDrawData,
  getWinningList: get('/apps/creditDraw/join/get-winning-list'),
  myWinningList: get('/apps/creditDraw/join/my-winning-list'),
  creditDraw: generalApi.creditDraw,
  receive: generalApi.receive,
}
