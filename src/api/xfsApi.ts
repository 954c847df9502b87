import { get, post } from './operation'

export const xfsApi = {
  isUserAuthentication: get('/apps/xfs/index/is-user-authentication'),
  getTodoCenterUrl: get('/apps/xfs/index/get-todo-center-url'),
  createUser: post('/apps/xfs/index/create-user'),
}
