import type { Coupon } from '../gifts/coupons'
import type { MemberCall } from '../server/call'
import type { Params } from '../server/params'
import type { OrderedLine } from './orderedLines'
import { coupons, receivedBy } from '../gifts/coupons'
import { costOf } from '../goods/cartPrices'
import { perMember } from '../members/members'
import { inside } from '../server/params'
import { hoursFromNow } from '../server/time'

/** So much of a price can be paid with credits, of which 100 are worth one yuan. */
const BY_CREDIT = 0.1
const MOST_BALANCE = 10

export const giftCardsOf = perMember('gift cards', ({ order_num }) => Number(order_num)
  ? [
      { id: '801', card_title: '家宴礼品卡', surplus_money: 100, expire_time: hoursFromNow(2400), can_use_goods_info: [{ thumb: 'goods/crab.png' }, { thumb: 'goods/teapot.png' }] },
      { id: '802', card_title: '拾味通用卡', surplus_money: 30, expire_time: '0000-00-00 00:00:00', can_use_goods_info: [] },
    ]
  : [])

/** What a coupon takes off such a sum. */
function worthOf({ coupon_sale_type, discount_price, enough }: Coupon, sum: number) {
  if (sum < Number(enough)) return 0
  return coupon_sale_type === '2' ? sum * (1 - Number(discount_price) / 10) : Math.min(sum, Number(discount_price))
}

export interface Quote {
  lines: OrderedLine[]
  /** What the goods cost together. */
  goods: number
  /** Coupons that fit, the best first, and the one that is used. */
  usable: Coupon[]
  coupon?: Coupon
  card?: { id: string, card_title: string }
  /** What is taken off, by name. */
  off: { coupon: number, gift_card: number, credit: number, balance: number }
  /** How much the buyer could pay with credits and from the balance. */
  most: { credit: number, balance: number }
  freight: number
  pay: number
  /** In a mall each merchant's part, before the mall takes something off the whole. */
  parts: Quote[]
}

/** Gives coupons for all that its merchants sell. */
const MALL = '0'

const cents = (value: number) => Math.round(value * 100) / 100

/** Bulky goods: buyer and seller agree on the freight. */
export const isBulky = (lines: OrderedLine[]) => lines.some(({ goods_id }) => goods_id === '405')

function freightOf(lines: OrderedLine[], { dispatch_type, consult_dispatch_price }: Params, goods: number) {
  if (dispatch_type === '10') return isBulky(lines) ? Number(consult_dispatch_price ?? 0) : goods >= 99 ? 0 : 8
  return dispatch_type === '30' && goods < 59 ? 6.5 : 0
}

const sum = (parts: Quote[], worth: (part: Quote) => number) => parts.reduce((sum, part) => sum + worth(part), 0)

/** What such an order costs this member now. */
export function quote(lines: OrderedLine[], params: Params, call: MemberCall, giver = call.shop.kind === 'merchants' ? MALL : undefined): Quote {
  const { member } = call
  const parts = giver === MALL ? merchantQuotes(lines, params, call) : []
  const goods = cents(costOf(lines))
  const usable = coupons
    .filter(coupon => receivedBy(member).get(coupon.id) && worthOf(coupon, goods) > 0 && (!giver || (coupon.sub_shop_id ?? MALL) === giver))
    .sort((one, other) => worthOf(other, goods) - worthOf(one, goods))
  const wanted = params.select_coupon_id
  const coupon = wanted === '-1' ? undefined : usable.find(({ id }) => id === wanted) ?? usable[0]
  const card = giftCardsOf(member).find(({ id }) => id === params.select_gift_card_id)

  const off = { coupon: coupon ? cents(worthOf(coupon, goods)) : 0, gift_card: 0, credit: 0, balance: 0 }
  const freight = parts.length ? sum(parts, part => part.freight) : freightOf(lines, params, goods)
  const before = goods + freight - sum(parts, part => part.off.coupon)
  const left = () => Math.max(0, cents(before - off.coupon - off.gift_card - off.credit - off.balance))
  off.gift_card = Math.min(card?.surplus_money ?? 0, left())
  const most = { credit: cents(Math.min(Number(member.credit) / 100, left() * BY_CREDIT)), balance: 0 }
  if (params.deduct_credit === '1') off.credit = most.credit
  most.balance = Math.min(Number(member.balance), MOST_BALANCE, left())
  if (params.deduct_balance === '1') off.balance = most.balance
  return { lines, goods, usable, coupon, card, off, most, freight, pay: left(), parts }
}

/** Merchants have coupons and freights of their own. */
function merchantQuotes(lines: OrderedLine[], params: Params, call: MemberCall) {
  const stores = Array.from(new Set(lines.map(({ store }) => store)))
  return stores.map(store => {
    const own = (name: string) => inside(params, name)[store]
    const choices = { dispatch_type: params.dispatch_type, select_coupon_id: own('merchant_select_coupon_id'), consult_dispatch_price: own('consult_dispatch_price') }
    return quote(lines.filter(line => line.store === store), choices, call, store)
  })
}
