/*
 * Knows for each kind of purchase how to ask whether an Alipay payment went through, and which
 * page follows. paidThing picks the entry by name, and a name without one gets the entry for
 * orders. A check asks with error toasts off and gives false, true or a page; after true, the page
 * comes from paid, where the entry has it.
 */
import type { Envelope } from '@/api/http/endpoint'
import type { Link } from '@/router/navigate'
import { generalApi } from '@/api/generalApi'
import { ok } from '@/api/http/operation'
import { memberApi } from '@/api/memberApi'
import { orderApi } from '@/api/orderApi'

interface Payment {
  /** Of what is paid; several for several orders. */
  ids: string[]
  /**
   * Kept apart from ids: the check of a coupon asks with the first id, while both of its pages
   * open with this one.
   */
  couponId: string
  presell_status?: string
}

interface PaidThing {
  /** True once it is paid, or the page that shows it then. */
  check: (payment: Payment) => Promise<Link | boolean>
  /** Without a page the buyer goes back. */
  paid?: (payment: Payment) => Link
  givenUp?: (payment: Payment) => Link
}

const pay_type = 'alipay'
const quiet = { errorToast: false }
const isDone = ({ error }: Envelope) => !error

const order: PaidThing = {
  // A single order goes out as a bare id, several as an array.
  check: async ({ ids, presell_status }) => isDone(await orderApi.orderPayResult({ order_id: ids.length > 1 ? ids : ids[0], pay_type, presell_status }, quiet)),
  // Orders 7 and 8 give the id "7,8".
  paid: ({ ids }) => ({ path: '/pagesOrder/paySuccess', query: { id: ids.join() } }),
  givenUp: ({ ids }) => ({ path: '/pagesOrder/detail', query: { order_id: ids[0]! } }),
}

/** By the name that the page is told. */
const things: Partial<Record<string, PaidThing>> = {
  coupunPay: {
    check: async ({ ids: [id] }) => isDone(await memberApi.checkCouponPayStatus({ id, pay_type }, quiet)),
    paid: ({ couponId }) => ({ path: '/pagesMember/coupon/paySuccess/index', query: { id: couponId } }),
    givenUp: ({ couponId }) => ({ path: '/pagesMember/coupon/detail/index', query: { id: couponId } }),
  },
  recharge: {
    check: async ({ ids: [id] }) => isDone(await memberApi.checkFinancePayStatus({ id, pay_type }, quiet)),
    givenUp: () => '/pagesMember/balance/index',
  },
  planPay: {
    async check({ ids: [order_id] }) {
      const answer = await generalApi.checkPayStatus({ order_id }, quiet)
      // An answer without an error isn't enough here; success has to be set in it as well.
      return ok(answer) && answer.success
    },
    paid: () => '/pagesMerchant/join/step4/index',
  },
  giftCardPay: {
    async check({ ids: [order_id] }) {
      const answer = await generalApi.gifCardCheckPay({ order_id }, quiet)
      // The id that the page needs arrives only with this answer, so the check itself gives the
      // page and the entry has no paid.
      return ok(answer) && answer.data.status && { path: '/pagesGiftCard/my/detail', query: { id: answer.data.id } }
    },
  },
  memberCardPay: {
    check: async ({ ids: [order_id] }) => isDone(await generalApi.memberCardCheck({ order_id, pay_type }, quiet)),
    paid: () => '/pagesMemberCard/index/index',
    givenUp: () => '/pagesMemberCard/index/index',
  },
}

export const paidThing = (pageFrom: string) => things[pageFrom] ?? order
