import { amount, joined } from '@/common/read'
import { get, post } from './http/operation'
import { orderApi } from './orderApi'
import { confirmedOrder } from './records/checkout'
import { payCode } from './records/payCode'

/** Paying at the shop's counter; each payment becomes an order. */
export const uniPayApi = {
  init: get('/apps/uniPay/index/init', { code: payCode }, { itself: 'code' }),
  confirm: post('/apps/uniPay/index/confirm', { order: confirmedOrder }, { itself: 'order' }),
  submit: post('/apps/uniPay/index/submit', { id: joined, pay_price: amount }),
  pay: orderApi.pay,
}
