import { get, post } from './http/operation'

export const uniPayApi = {
  init: get('/apps/uniPay/index/init'),
  confirm: post('/apps/uniPay/index/confirm'),
  submit: post('/apps/uniPay/index/submit'),
  pay: post('/pay/index/pay'),
}
