/*
 * Lets friends take coupons that a paid order has brought. One handler tells the state of the
 * sharing, also to visitors, and the other hands out the next coupon. Both read the same kept map,
 * by order id, and the number of coupons already taken from an order decides which amount comes
 * next.
 */
import type { MallMember } from '../members/members'
import { fissionCouponApi } from '@/api/fissionCouponApi'
import { NEED_BIND_MOBILE_CODE } from '@/api/http/resultCodes'
import { members } from '../members/members'
import { ordersOf } from '../orders/orders'
import { refuse, serve, serveMember } from '../server/serve'
import { kept } from '../server/state'
import { hoursFromNow } from '../server/time'

/** What the friends of a buyer get, in turn. */
const amounts = ['6.60', '12.80', '28.00', '3.20', '9.90']
/**
 * Has to be written exactly like the highest of the amounts: the list of takers finds the best
 * luck by comparing the texts.
 */
const MOST = '28.00'

interface Taken {
  member: MallMember
  amount: string
  time: string
}
/** By the order that has brought the coupons. */
const taken = kept('shared coupons', () => new Map<string, Taken[]>())

/**
 * Just the order id is known, so the orders of each member are searched. An order that isn't paid
 * has no sharer, and both handlers then refuse.
 */
const sharerOf = (id?: string) => Array.from(members.values()).find(member => ordersOf(member).some(order => order.id === id && order.status > 0))

serve(fissionCouponApi.getActivityInfo, ({ fission_coupon_order_id: id = '' }, { member }) => {
  const sharer = sharerOf(id)
  if (!sharer) return refuse('活动不存在', 113200)
  const all = taken.get(id) ?? []
  // Stays empty for a visitor, as every entry belongs to a member.
  const own = all.filter(one => one.member === member)
  return {
    shared: {
      activity: {
        coupon_type: '1',
        start_time: hoursFromNow(-240),
        end_time: hoursFromNow(480),
        rules: {
          limit_order_price: '50.00',
          send_coupon_count: amounts.length,
          get_max_type: '1',
          get_max_value: 1,
          get_max_activity: '1',
          random_coupon_data: { coupon_name: '好友手气券', end_discount_price: '15.00', is_open_best_luck: '1', best_luck_value: MOST, enough: '59.00', time_limit: 1, limit_day: '7' },
        },
      },
      invite_member_id: sharer.id,
      coupon_data: [],
      last_member_coupon: own.length ? { discount_price: own.at(-1)!.amount } : [],
      member_coupon_count: own.length,
      record_list: {
        list: all.map(({ member: { avatar, nickname }, amount, time }) => ({ avatar, nickname, create_time: time, discount_price: amount, is_best_luck: amount === MOST ? 1 : '0' })).reverse(),
      },
    },
  }
})

serveMember(fissionCouponApi.receiveActivity, ({ fission_coupon_order_id: id = '' }, { member }) => {
  const all = taken.get(id) ?? []
  // The third friend finds two entries and gets amounts[2], '28.00'. After five there is no amount
  // left, which is refused further down.
  const amount = amounts[all.length]
  if (!sharerOf(id)) return refuse('活动不存在')
  // Asked before the remaining tests, so that a member without a mobile number gets the code for
  // binding one first.
  if (!member.mobile) return refuse('请先绑定手机号', NEED_BIND_MOBILE_CODE)
  if (all.some(one => one.member === member)) return refuse('您已领取过该优惠券')
  if (!amount) return refuse('优惠券已被领完')
  // The time and amount are stored with the member, and the new entry goes last; the other handler
  // shows the newest first by reversing a mapped copy.
  taken.set(id, [...all, { member, amount, time: hoursFromNow(0) }])
  member.coupon_num = Number(member.coupon_num) + 1
  return { message: '领取成功' }
})
