/*
 * Sells the coupons that have a cost. One handler opens an unpaid order; the coupon is then handed
 * over at once when the balance pays for it, or later, when the status check finds that the
 * payment has arrived. The handlers share one kept map of orders, and accept an order only from
 * the member who opened it.
 */
import type { MallMember } from '../members/members'
import type { Coupon } from './coupons'
import { BALANCE_TOO_LOW_CODE } from '@/api/http/resultCodes'
import { memberApi } from '@/api/memberApi'
import { hasArrived } from '../members/payments'
import { refuse, serveMember } from '../server/serve'
import { kept } from '../server/state'
import { coupons, give, refusalFor } from './coupons'

interface CouponOrder { coupon: Coupon, member: MallMember, isPaid: boolean }

const orders = kept('coupon orders', () => new Map<string, CouponOrder>())

/**
 * Can run again for the same order, as the status may be asked repeatedly: isPaid makes sure that
 * the coupon is given once.
 */
function handOver(order: CouponOrder) {
  if (!order.isPaid) give(order.coupon, order.member)
  order.isPaid = true
  return {}
}

serveMember(memberApi.getCouponPayType, ({ id }, { member }) => {
  const coupon = coupons.find(coupon => coupon.id === id && coupon.cost)
  const refusal = coupon ? refusalFor(coupon, member) : '优惠券不存在'
  if (!coupon || refusal) return refuse(refusal!)
  // Orders are never deleted here, so the size gives a new number each time: C7001, then C7002.
  const order_id = `C${7001 + orders.size}`
  orders.set(order_id, { coupon, member, isPaid: false })
  return { need_pay: 1, order_id, pay_list: { balance: { enable: '1' }, wechat: { enable: 1 }, alipay: { enable: 0 } } }
})

serveMember(memberApi.payCoupon, ({ order_id = '', pay_type }, { member }) => {
  const order = orders.get(order_id)
  // An unknown id gives undefined, which differs from the member, so it is refused by the same
  // test.
  if (order?.member !== member || order.isPaid) return refuse('订单不存在或已支付')
  // Any other way of paying leaves the order unpaid for now; checkCouponPayStatus completes it.
  if (pay_type !== 'balance') return { data: { order_id } }
  const left = Number(member.balance) - order.coupon.cost!
  if (left < 0) return refuse('余额不足', BALANCE_TOO_LOW_CODE)
  member.balance = left.toFixed(2)
  return handOver(order)
})

serveMember(memberApi.checkCouponPayStatus, ({ id = '' }, { member }) => {
  const order = orders.get(id)
  return order?.member === member && (order.isPaid || hasArrived(id)) ? handOver(order) : refuse('订单未支付')
})
