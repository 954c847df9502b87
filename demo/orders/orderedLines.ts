import type { PricedLine } from '../goods/cartPrices'
import type { MallMember } from '../members/members'
import type { MemberCall } from '../server/call'
import type { Params } from '../server/params'
import type { ActivityKind } from '@/api/records/activity'
import { activities } from '../goods/activities'
import { cartOf } from '../goods/cart'
import { linesFor } from '../goods/cartList'
import { priced } from '../goods/cartPrices'
import { ownPrices } from '../goods/runningActivities'
import { wholesaleLinesFor } from '../goods/wholesaleList'
import { merchantOf } from '../merchants/merchants'
import { inside, recordsOf } from '../server/params'
import { bookedTimes } from './bookedTimes'

const APPOINTMENT = 3

/** The number by which orders name the activity that they come from. */
export const activityNumbers: Partial<Record<ActivityKind, number>> = { presell: 1, seckill: 2, groups: 3, groupsRebate: 4, groupsFission: 6, workDiscount: 10, periodicBuy: 16 }

export interface OrderedLine extends Omit<PricedLine, 'deal'> {
  deal?: ActivityKind
  /** Of an appointment. */
  times?: ReturnType<typeof bookedTimes>
  /** Of a presale: what is paid first for each, and what that counts for. */
  deposit?: { pay: number, counts: number }
}

/** What one costs without its activity. */
export const usualPrice = ({ deal, exchange_id, product, option, price }: OrderedLine) => deal || exchange_id ? (option ?? product!).price : price

/** Lines with options have ids of their own: the buyer sends what was on the page. */
function chosen(params: Params, { shop, storeId }: MemberCall) {
  return recordsOf(params, 'goods_info').map(({ goods_id = '', option_id = '0', total }, place) => ({
    id: String(place + 1),
    goods_id,
    option_id,
    total: params.is_periodic_buy ? Number(params.periodic_goods_num) * Number(params.periodic_option_value) : Number(total),
    selected: true,
    quick_id: params.quick_id ?? '',
    exchange_id: '',
    store: { shop: '', chain: storeId, merchants: merchantOf(goods_id).id }[shop.kind],
    form: '',
  }))
}

/** What the goods costs in the activity in which it is bought now. */
function inActivity(line: PricedLine, params: Params): OrderedLine {
  const { product, option_id } = line
  const wants = inside(params, 'extend_params').is_join ? ['groups', 'groupsRebate', 'groupsFission'] : ['presell', 'workDiscount', ...(params.is_periodic_buy ? ['periodicBuy'] : [])]
  const running = activities.find(({ kind, prices, from, to }) => wants.includes(kind) && line.goods_id in prices && from <= 0 && to > 0)
  if (!running || !product || params.is_original_buy) return line
  const own = ownPrices(running, product).find(({ option }) => option.id === option_id)
  const price = Number(own?.price ?? running.prices[product.id])
  if (running.rest?.presell_type !== 0) return { ...line, deal: running.kind, price }
  const deposit = { pay: price, counts: own ? price : price * 2 }
  return { ...line, deal: running.kind, deposit, price: line.price - deposit.counts + deposit.pay }
}

/** An appointment costs what its times do. */
function withTimes(line: OrderedLine, params: Params): OrderedLine {
  if (line.product?.row.type !== APPOINTMENT) return line
  const times = bookedTimes(params, line.option ?? line.product, line.store)
  return times.length ? { ...line, times, price: times.reduce((sum, { total, unit_price }) => sum + total * Number(unit_price), 0) / line.total } : line
}

/** What an order is about: the selected lines of a cart, or what the buyer takes at once. */
export function orderedLines(params: Params, call: MemberCall): OrderedLine[] {
  if (params.is_wholesale_cart) return wholesaleLinesFor(call).filter(({ selected }) => selected)
  if (params.is_cart !== '1') return priced(chosen(params, call), call.shop).map(line => withTimes(inActivity(line, params), params))
  const totals = recordsOf(params, 'goods_info')
  const wanted = ({ goods_id, option_id, exchange_id, total }: PricedLine) =>
    Number((!exchange_id && totals.find(line => line.goods_id === goods_id && (line.option_id ?? '0') === option_id)?.total) || total)
  return linesFor(call, params.quick_id).filter(({ selected, quick_id }) => selected || quick_id).map(line => ({ ...line, total: wanted(line) }))
}

/** A cart is placed with the numbers that its buyer has seen last. */
export function keepTotals(lines: OrderedLine[], member: MallMember) {
  const cart = cartOf(member)
  for (const { id, total } of lines) Object.assign(cart.find(line => line.id === id) ?? {}, { total })
}
