/*
 * Fetches the list of packages that are verified by count.
 */
import { get } from './http/operation'

export const verifyCountingApi = {
  getListVerify: get('/apps/verifyCounting/package/list'),
}
