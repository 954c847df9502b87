import { serveAt } from '../server/serve'
import { kept } from '../server/state'

/** When a member has paid an order by WeChat or Alipay. */
const paid = kept('payments', () => new Map<string, number>())
const ARRIVES_AFTER = 1500

serveAt({ method: 'post', api: '/demo/pay' }, ({ order_id = '' }) => {
  paid.set(order_id, Date.now())
  return {}
})

/** WeChat and Alipay tell the mall a moment later than the phone. */
export const hasArrived = (order: string) => Date.now() - (paid.get(order) ?? Number.POSITIVE_INFINITY) > ARRIVES_AFTER
