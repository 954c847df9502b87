import { get, post } from './http/operation'
import { orderApi } from './orderApi'

export const uniPayApi = {
  init: get('/apps/uniPay/index/init'),
  confirm: post('/apps/uniPay/index/confirm'),
  submit: post('/apps/uniPay/index/submit'),
  pay: orderApi.pay,
}
