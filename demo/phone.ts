import { post } from '@/api/http/operation'
import { record, text } from '@/common/read'

const tellMall = post('/demo/pay')

/** Stands in for the payment that a phone package would bring. */
window.requestPayment = async ({ provider, orderInfo }) => {
  // eslint-disable-next-line no-alert
  if (!window.confirm(`演示支付 (${provider})：确定付款吗？`)) return { errMsg: 'requestPayment:fail cancel' }
  await tellMall(record({ order_id: text })(orderInfo))
  return { errMsg: 'requestPayment:ok' }
}
