/*
 * Requests to check and create a buyer's xfs account and to get its to-do address.
 */
import { get, post } from './http/operation'

export const xfsApi = {
  isUserAuthentication: get('/apps/xfs/index/is-user-authentication'),
  getTodoCenterUrl: get('/apps/xfs/index/get-todo-center-url'),
  createUser: post('/apps/xfs/index/create-user'),
}
