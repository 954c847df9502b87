/*
 * Takes a member through buying a coupon: login, a question, an order, then payment if the order
 * needs one. Each step that fails or is declined ends it with false.
 */
import { ok } from '@/api/http/operation'
import { memberApi } from '@/api/memberApi'
import { ask } from '@/runtime/dialog'
import { withLoading } from '@/runtime/loading'
import { topPage } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { requireMember } from './login/requireMember'
import { pay } from './pay/pay'
import { wishFor } from './receiveCoupon'

/**
 * pay shows the message of a refused payment itself.
 */
const quiet = { errorToast: false }

/** Sells a coupon; true once the member has it. */
export async function buyCoupon(coupon: string): Promise<boolean> {
  if (!requireMember('get_coupon') || !await ask({ text: '确定购买优惠券吗？' })) return false
  const page = topPage()
  const order = await withLoading(memberApi.getCouponPayType(wishFor(coupon)))
  // A buyer who has moved to another page while the order was made isn't shown a payment there.
  if (!ok(order) || topPage() !== page) return false

  const { need_pay, pay_list: methods, order_id } = order
  const isPaid = !need_pay || await pay({
    methods,
    pay: pay_type => memberApi.payCoupon({ order_id, pay_type }, quiet),
    check: pay_type => memberApi.checkCouponPayStatus({ id: order_id, pay_type }, quiet),
  }) === 'paid'
  if (isPaid) toast('支付成功')
  return isPaid
}
