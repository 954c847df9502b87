/*
 * Builds the consume draw calls: the draw's data and winning lists through get, joining and
 * receiving through post.
 */
import { get, post } from './http/operation'

export const consumeDrawApi = {
  getConsumeDrawData: get('/apps/consumeDraw/index/get'),
  getWinningList: get('/apps/consumeDraw/join/get-winning-list'),
  myWinningList: get('/apps/consumeDraw/join/my-winning-list'),
  consumeDraw: post('/apps/consumeDraw/join/join'),
  receive: post('/apps/consumeDraw/join/receive'),
}
