/*
 * Answers what a buyer finds after paying: red packets, coupons and credit, a draw, the market
 * data of the payment page, the state of a team and the code for pickup. Handlers that get an
 * order_id go through paidOrders, directly or by way of `claims`, so an unpaid order brings
 * nothing. Red packets wait in a list per member until they are taken, and claims are remembered
 * per member too.
 */
import type { MallMember } from '../members/members'
import type { redPacket } from '@/api/records/reward'
import type { Sent } from '@/common/read'
import { generalApi } from '@/api/generalApi'
import { memberApi } from '@/api/memberApi'
import { orderApi } from '@/api/orderApi'
import { perMember } from '../members/members'
import { orderOf } from '../orders/orders'
import { refuse, serveMember } from '../server/serve'
import { hoursFromNow } from '../server/time'
import { pointsFor } from '../shop/verifyPoints'
import { coupons, give } from './coupons'
import { getsPresents } from './gifts'

interface WaitingPacket extends Extract<Sent<typeof redPacket>, object> {
  id: string
  /** The reward that it came in. */
  scene_id: string
}

function packet(scene_id: string, money: string, blessing: string): WaitingPacket {
  // The id is a 3 in front of the scene_id, so packet '1' has the id '31'. Ids stay distinct as
  // long as the scene_ids do. A packet expires 48 hours after it is made.
  return { id: `3${scene_id}`, scene_id, scene: '12', money, create_time: hoursFromNow(0), expire_time: hoursFromNow(48), extend: { blessing, limit: '' } }
}

/**
 * Members with presents start with one packet waiting, the others with an empty list, to which
 * rewards can add later.
 */
const redPackets = perMember('red packets', member => getsPresents(member) ? [packet('1', '5.20', '谢谢惠顾，常来尝鲜')] : [])

// Without a scene_id all waiting packets are listed, otherwise those of that reward alone.
serveMember(memberApi.getNoRedpacket, ({ scene_id }, { member }) => ({ list: redPackets(member).filter(packet => !scene_id || packet.scene_id === scene_id) }))
serveMember(memberApi.getRedpacket, ({ id }, { member }) => {
  const waiting = redPackets(member)
  const place = waiting.findIndex(packet => packet.id === id)
  if (place < 0) return refuse('红包已领取或已过期')
  // Changes the member's own list in place, so a second request for the same packet finds nothing
  // and is refused.
  waiting.splice(place, 1)
  return {}
})

/** The orders that a buyer has just paid: several from several merchants. */
const paidOrders = (member: MallMember, ids = '') => ids.split(',').flatMap(id => orderOf(member, id) ?? []).filter(({ status }) => status > 0)

const claimed = perMember('claimed rewards', () => new Set<string>())

/** An order brings each reward once. */
function claims(reward: string, member: MallMember, order_id: string | undefined) {
  // The reward is part of the key, as in 'shopping 501', so the same order can still bring the
  // consume reward and the draw.
  const claim = `${reward} ${order_id}`
  // The claim is recorded after all three tests have passed. Asking too early, before the order is
  // paid, therefore doesn't use it up.
  if (!getsPresents(member) || !paidOrders(member, order_id).length || claimed(member).has(claim)) return false
  claimed(member).add(claim)
  return true
}

serveMember(memberApi.sendShoppingReward, ({ order_id }, { member }) => {
  if (!claims('shopping', member, order_id)) return refuse('没有可领取的奖励')
  // Relies on coupon '2' being in the list, as `give` would throw on undefined.
  const coupon = coupons.find(({ id }) => id === '2')!
  give(coupon, member)
  member.credit = String(Number(member.credit) + 20)
  return { send_type: '0', popup_type: '1', coupon_info: [{ ...coupon, content: '茶饮类商品可用' }], credit: '20', balance: '0.00', reward_array: ['1', '2'], red_package: '[]' }
})

serveMember(memberApi.getConsumeRewardActivity, ({ order_id = '' }, { member }) => {
  if (!claims('consume', member, order_id)) return refuse('没有可领取的奖励')
  // The order id becomes the packet's scene_id and also goes out as log_id, so getNoRedpacket
  // finds this packet when asked with that id.
  redPackets(member).push(packet(order_id, '3.66', '好味道，值得再来'))
  return { popup_type: 0, coupon_info: [], credit: 0, balance: '', reward_array: [4], red_package: { money: '3.66' }, log_id: order_id }
})

// The draw is claimed by this very request, so asking again for the same order gives an empty
// list.
serveMember(generalApi.getOrderDraw, ({ order_id }, { member }) => ({ data: claims('draw', member, order_id) ? { draw_id: 1, guide_type: '1' } : [] }))

serveMember(orderApi.getFissionCoupon, ({ order_id }, { member }) => {
  // Of several orders paid together, just the first one counts here.
  const [order] = paidOrders(member, order_id)
  return { data: order ? { fission_coupon_order_id: order.id, rules: { send_coupon_count: '5' } } : [] }
})

/**
 * Rounds once, after adding, so that fractions of binary numbers don't show: 0.1 and 0.2 give
 * '0.30'. No amounts give '0.00'.
 */
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0).toFixed(2)

serveMember(orderApi.getPayMarket, ({ order_id }, { member }) => {
  // Orders from several merchants are told as one payment. Each has its discounts by kind in
  // `off`, and all of these are flattened into a single sum. Without a paid order the status is 0
  // and both sums are '0.00'.
  const orders = paidOrders(member, order_id)
  return {
    data: {
      status: Number(orders.length > 0),
      type: '1',
      bg1_img: '',
      button: ['1', '2', '3'],
      custom_name: '再逛逛',
      custom_link: '/pagesGoods/goodList/index?is_new=1',
      custom_t_color: '',
      scene: 3,
      scene_img: 'banner-702x240/wrapped-gift/老友礼遇季/满 199 减 20.png',
      scene_link: '/pagesCustom/index/index?pageId=31',
      scene_pop: '0',
      order: { pay_price: sum(orders.map(({ pay }) => pay)), price_discount: sum(orders.flatMap(({ off }) => Object.values(off))) },
    },
  }
})

/** Who ordered by joining or opening a team waits for others. */
const teams: Partial<Record<number, string>> = { 3: 'groups', 4: 'groupsRebate', 6: 'groupsFission' }
serveMember(memberApi.getGroupsSuccess, ({ order_id }, { member }) => {
  const [order] = paidOrders(member, order_id)
  // Undefined without a paid order, and also for an activity_type that `teams` doesn't list; both
  // lead to the empty list. An activity_type of 4 gives 'groupsRebate'.
  const plugin = order && teams[order.activity_type]
  return { data: plugin ? { success: '0', plugin, team_id: order.id } : [] }
})

serveMember(orderApi.getVerifyInfo, ({ order_id }, { member }) => {
  const [order] = paidOrders(member, order_id)
  // The optional chaining lets one test refuse both a missing order and one with another way of
  // delivery.
  if (order?.dispatch_type !== '20') return refuse('该订单没有核销码')
  // Ids of points are compared as text, because address_id may differ from them in type. When no
  // point matches, `?? {}` leaves title and address undefined instead of throwing.
  const { title, address } = pointsFor(order.sent).find(({ id }) => String(id) === order.sent.address_id) ?? {}
  return { data: { code: `8812${order.id}`, status: 0, buyer_name: order.sent.buyer_name, buyer_mobile: order.sent.buyer_mobile, title, address } }
})
