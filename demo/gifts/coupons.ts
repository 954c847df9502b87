/*
 * Holds the coupons and how many of them each member has received, shapes them for pages, and
 * answers the coupon center and the taking of free ones. `give` tests nothing itself, so the
 * handler that hands out a free coupon asks refusalFor first. Stock is shared by all members,
 * while the counts belong to one member.
 */
import type { MallMember } from '../members/members'
import type { SentFields } from '@/common/read'
import { memberApi } from '@/api/memberApi'
import { couponTerms } from '@/api/records/coupon'
import { flag, record } from '@/common/read'
import { couponText } from '@/rules/goods/marketTags'
import { perMember } from '../members/members'
import { refuse, serve, serveMember } from '../server/serve'

export interface Coupon extends SentFields<typeof couponTerms> {
  id: string
  coupon_name: string
  is_free: string
  /** What it costs, when it isn't free. */
  cost?: number
  pick_type: string
  /** How many one member can have. */
  get_max: number
  left: number
  /** The merchant who gives it, in a mall of merchants; the others come from the mall. */
  sub_shop_id?: string
  /** Only members of this level and above. */
  level?: number
}

/**
 * Spread first in each coupon, so that fields written after it win: coupon 1 has get_max 1 instead
 * of 2, and coupon 6 has is_free '0'.
 */
const free = { is_free: '1', pick_type: '0', get_max: 2, left: 500 }

export const coupons: Coupon[] = [
  { ...free, id: '1', coupon_name: '新客立减券', coupon_sale_type: '1', discount_price: '20.00', enough: '199.00', get_max: 1 },
  { ...free, id: '2', coupon_name: '茶饮专享券', coupon_sale_type: '1', discount_price: '9.90', enough: '59.00', sub_shop_id: '2001' },
  { ...free, id: '3', coupon_name: '水果生鲜折扣券', coupon_sale_type: '2', discount_price: '8.5', enough: '100.00' },
  { ...free, id: '4', coupon_name: '黑金会员券', coupon_sale_type: '1', discount_price: '100.00', enough: '500.00', level: 5 },
  { ...free, id: '5', coupon_name: '限量秒抢券', coupon_sale_type: '1', discount_price: '50.00', enough: '99.00', left: 0 },
  { ...free, id: '6', coupon_name: '百元超值券', coupon_sale_type: '1', discount_price: '100.00', enough: '300.00', is_free: '0', cost: 9.9, pick_type: '1', get_max: 5 },
]

/** Coupons as a decorated page places them. */
export function placed(...ids: string[]) {
  // The result follows the order of `coupons`, not that of the ids: placed('3', '1') starts with
  // coupon 1. Ids without a coupon drop out silently.
  return coupons.filter(({ id }) => ids.includes(id)).map(({ discount_price, ...coupon }) => ({ ...coupon, price: discount_price }))
}

/** How many of each a member has got. */
export const receivedBy = perMember('coupons', () => new Map<string, number>())
/**
 * Gives 0 both for a visitor without a member and for a member who has none of this coupon yet.
 */
const countFor = ({ id }: Coupon, member?: MallMember) => (member && receivedBy(member).get(id)) ?? 0

/** Those that a goods' own page offers. */
export function offered(member: MallMember | undefined, ...ids: string[]) {
  return coupons.filter(({ id }) => ids.includes(id)).map(coupon => ({
    ...coupon,
    content: couponText(record(couponTerms)(coupon)),
    time_content: '领取后 30 天内有效',
    can_use_num: countFor(coupon, member),
  }))
}

/** Why a member can't have another one. */
export function refusalFor(coupon: Coupon, member: MallMember) {
  // The first reason that applies is the one told: the member's own limit, then the stock, then
  // the level. Without a reason the result is undefined, which callers take as permission.
  if (countFor(coupon, member) >= coupon.get_max) return '您已领取过该优惠券'
  if (!coupon.left) return '优惠券已被领完'
  // A coupon without a level asks for 0. Coupon 4 asks for 5, so a level_id of '3' is refused.
  if (Number(member.level_id) < (coupon.level ?? 0)) return '您的会员等级暂不能领取'
}

export function give(coupon: Coupon, member: MallMember) {
  coupon.left--
  // Setting a count, not adding to one, works because countFor gives 0 for the first coupon.
  receivedBy(member).set(coupon.id, countFor(coupon, member) + 1)
  // Number() comes first because a count held as text would be joined and not added: '2' would
  // become '21'.
  member.coupon_num = Number(member.coupon_num) + 1
}

// A visitor without a member sees can_receive 1 for each coupon, since refusalFor needs a member
// to judge.
serve(memberApi.getCouponCenterList, (_, { member }) => ({
  list: coupons.map(coupon => ({
    ...coupon,
    can_get_max: coupon.get_max,
    receive_num: countFor(coupon, member),
    can_receive: member && refusalFor(coupon, member) ? 0 : 1,
  })),
  page_size: 100,
}))

serveMember(memberApi.getCoupon, ({ id }, { member }) => {
  const coupon = coupons.find(coupon => coupon.id === id)
  if (!coupon) return refuse('优惠券不存在')
  // A coupon that isn't free is refused here whatever its stock, with the hint that it has to be
  // bought.
  const refusal = flag(coupon.is_free) ? refusalFor(coupon, member) : '该优惠券需要购买'
  if (refusal) return refuse(refusal)
  give(coupon, member)
  return {}
})
