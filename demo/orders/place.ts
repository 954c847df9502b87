/*
 * Turns a confirmed quote into stored orders. The quote is made and checked first, then the cart
 * is emptied of what was bought, what pays a part is used up, and one order is added per merchant.
 * These steps change the member's data and are not undone, so every refusal has to come before
 * them.
 */
import type { MallMember } from '../members/members'
import type { MemberCall } from '../server/call'
import type { Params } from '../server/params'
import type { OrderedLine } from './orderedLines'
import type { MallOrder } from './orders'
import type { Quote } from './quote'
import { decorateApi } from '@/api/decorateApi'
import { orderApi } from '@/api/orderApi'
import { receivedBy } from '../gifts/coupons'
import { cartOf, wholesaleOf } from '../goods/cart'
import { addressesOf } from '../members/addresses'
import { refuse, serveMember } from '../server/serve'
import { confirm } from './confirm'
import { depositOf } from './deal'
import { activityNumbers } from './orderedLines'
import { addOrder } from './orders'
import { giftCardsOf } from './quote'

/** What is ordered leaves the cart. */
function take(lines: OrderedLine[], params: Params, { member }: MemberCall) {
  // Goods bought at once never were in the cart.
  if (params.is_cart !== '1') return
  const cart = params.is_wholesale_cart ? wholesaleOf(member) : cartOf(member)
  const ids = lines.map(({ id }) => id)
  // Replaces the contents and keeps the array, because the cart is stored by reference. The filter
  // runs before the splice empties it.
  cart.splice(0, Infinity, ...cart.filter(({ id }) => !ids.includes(id)))
}

/** What pays a part of an order is gone. */
function spend({ off, coupon, card }: Quote, member: MallMember) {
  if (coupon) receivedBy(member).delete(coupon.id)
  const used = giftCardsOf(member).find(({ id }) => id === card?.id)
  if (used) used.surplus_money -= off.gift_card
  // Credit taken off is an amount of money, at 100 credit for 1: taking off 2.5 costs 250.
  member.credit = String(Number(member.credit) - off.credit * 100)
  member.balance = (Number(member.balance) - off.balance).toFixed(2)
}

/** What is left to pay, part by part: what the mall takes off the whole counts for the first. */
function dueParts({ parts, pay }: Quote) {
  // Parts of 30 and 50 with 60 to pay leave 20 to take off: the first owes 10, the second its full
  // 50. With 40 to pay, the first drops to 0 and the remaining 10 comes off the second.
  let less = parts.reduce((sum, part) => sum + part.pay, 0) - pay
  return parts.map(part => {
    const due = Math.max(0, part.pay - less)
    less -= part.pay - due
    return { ...part, pay: Number(due.toFixed(2)) }
  })
}

/** Keeps what was ordered; each merchant gets an order of its own. */
export function keepOrders(quoted: Quote, rest: Pick<MallOrder, 'dispatch_type' | 'sent' | 'address'>, member: MallMember) {
  // A quote without parts is itself the only order.
  const parts = quoted.parts.length ? dueParts(quoted) : [quoted]
  // The whole and its parts can each carry a coupon, card, credit or balance of their own, so each
  // is spent.
  for (const part of [quoted, ...quoted.parts]) spend(part, member)
  // With a deposit of 40 on a price of 200, the order asks for 40 first. The status looks at the
  // full price: if nothing is left to pay, the order starts as paid. A line without a deal falls
  // back to a kind that has no number, which gives 0.
  return parts.map(({ lines, goods, off, freight, pay }) => addOrder(member, {
    ...rest,
    lines,
    goods,
    off,
    freight,
    // A presale takes its deposit first.
    pay: depositOf(lines) || pay,
    status: pay ? 0 : 10,
    store: lines[0]!.store,
    activity_type: activityNumbers[lines[0]!.deal ?? 'fullReduce'] ?? 0,
  }))
}

serveMember(orderApi.createOrder, (params, call) => {
  const quoted = confirm(params, call)
  if ('error' in quoted) return quoted
  const { member, shop } = call
  const { dispatch_type = '10' } = params
  const address = addressesOf(member).find(({ id }) => id === params.address_id)
  const isBrought = dispatch_type === '10' || dispatch_type === '30'
  // Only orders that are brought need an address, and the code of a drop shipping address will do
  // instead.
  if (isBrought && !address && !params['drop_ship_info[address_code]']) return refuse('请选择收货地址')

  take(quoted.lines, params, call)
  const orders = keepOrders(quoted, { dispatch_type, sent: params, address }, member)
  // Adds what the orders ask for now, so a presale counts with its deposit.
  const sum = orders.reduce((total, { pay }) => total + pay, 0)
  // The id is a list for several orders, and in a shop of merchants even for one; otherwise it is
  // a single id.
  return {
    order: {
      id: orders.length > 1 || shop.kind === 'merchants' ? orders.map(({ id }) => id) : orders[0]!.id,
      pay_price: sum.toFixed(2),
      single_order_pay_price: Object.fromEntries(orders.map(({ id, pay }) => [id, pay.toFixed(2)])),
      merchant_form_ids: Object.fromEntries(orders.map(({ id, store }) => [store, id])),
    },
  }
})

serveMember(decorateApi.saveSettingForm, ({ type }) => type === '1' ? {} : refuse('表单内容有误'))
