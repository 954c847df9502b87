/*
 * Buttons shared by the order list and the order's own page, kept as data. A button has a name, a
 * text or a function that makes one, and a show test over the order, the facts worked out from it
 * and the shop's setting. Marks such as main and aside go along for the code that arranges them.
 * Where the two places differ, a function takes the difference: goods types, a text or a whole
 * show test.
 */
import type { OrderAction, OrderButton, OrderSetting } from './orderButtons'
import type { OrderFacts } from './orderFacts'
import type { PlacedOrder } from '@/api/records/placedOrder'
import { GROUPS_FISSION } from './orderFacts'

export const OFFLINE = 50
const CREDIT_SHOP = 5
const ENDLESS = -1

/** Whether the buyer may say that it was picked up or used. */
function verifiesHimself({ usable, buyerVerifies }: PlacedOrder, { is_merchant, verifySetting }: OrderSetting) {
  // With merchants the order's own flag decides. Elsewhere the shop must allow it and the visits
  // must be countable, so times of -1 hides the button even where the shop allows it.
  return is_merchant ? buyerVerifies : verifySetting.verify_buyers_independent && usable.times !== ENDLESS
}

export const buyMore: OrderButton<OrderAction> = { name: 'buyMore', text: '再来一单', show: ({ status, can_once_more }) => status === 30 && can_once_more > 0 }

/** While all of it is on its way, parcels are told for these types of goods. */
export function parcels(types: number[]): OrderButton<OrderAction> {
  // The types are a parameter because the list also takes type 8 at status 20, which the page
  // leaves out.
  return {
    name: 'express',
    text: '查看物流',
    // Statuses 11 and 30 pass for goods of any type; only 20 looks at the type of the first goods.
    // Without goods the type becomes -1, which neither table lists.
    show: ({ status, orderGoods: [first] }, { isPosted }) => isPosted && (status === 11 || status === 30 || (status === 20 && types.includes(first?.type ?? -1))),
    aside: ({ status }) => status === 30,
  }
}

/**
 * Shares status 20 with the button below; isAtPoint decides between them, so they don't appear
 * together.
 */
export const received: OrderButton<OrderAction> = { name: 'sendOrder', text: '确认收货', main: true, show: ({ status }, { isAtPoint }) => status === 20 && !isAtPoint }

export const verified: OrderButton<OrderAction> = {
  name: 'confirmVerify',
  text: (_, { verifyWord }) => `确认${verifyWord}`,
  main: true,
  show: (order, { isAtPoint }, setting) => order.status === 20 && isAtPoint && verifiesHimself(order, setting),
}

/** Buyers who found each other for a better price, or for a free order. */
export function teamButton(show: (order: PlacedOrder, facts: OrderFacts) => boolean): OrderButton<OrderAction> {
  // Only GROUPS_FISSION takes its word from the setting: "免单" gives "查看免单详情", other activities
  // read "查看团详情".
  return { name: 'groupsDetail', text: ({ activity_type }, _, { miandan }) => `查看${activity_type === GROUPS_FISSION ? miandan : '团'}详情`, main: true, show }
}

export function commentButton(text: string): OrderButton<OrderAction> {
  // Needs a finished order without a comment yet, in a shop that takes comments; orders of
  // activity type 5 are left out.
  const show: OrderButton['show'] = ({ status, comment_status, activity_type }, _, { takesComments }) =>
    status === 30 && takesComments && !comment_status && activity_type !== CREDIT_SHOP
  return { name: 'comment', text, main: true, show }
}

export const service: OrderButton<OrderAction> = { name: 'verifyCounting', text: ({ visits }) => visits?.refund_name ?? '', show: (_, { hasService }) => hasService }

/**
 * Above 0 leaves out both unpaid orders (0) and closed ones (-1).
 */
export const platformService: OrderButton<OrderAction> = { name: 'platformService', text: '平台客服', show: ({ status }, { isLocalLife }) => status > 0 && isLocalLife }
