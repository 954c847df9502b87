import { get } from './operation'

export const verifyCountingApi = {
  getListVerify: get('/apps/verifyCounting/package/list'),
}
