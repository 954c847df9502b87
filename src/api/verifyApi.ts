/*
 * Requests about who may verify orders: asking, binding and ending an operator's role.
 */
import { get, post } from './http/operation'

export const verifyApi = {
  isOperator: get('/apps/verify/operator/is-operator'),
  bindVerify: post('/apps/verify/operator/bind'),
  invalid: get('/apps/verify/operator/invalid'),
}
