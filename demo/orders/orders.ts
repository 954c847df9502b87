import type { addressesOf } from '../members/addresses'
import type { MallMember } from '../members/members'
import type { OrderedLine } from './orderedLines'
import type { Quote } from './quote'
import { perMember } from '../members/members'
import { kept } from '../server/state'

/** 0 unpaid, 1 waits for the shop to see the money, 10 paid, 11 partly sent, 20 sent, 30 done, -1 closed. */
export type OrderStatus = 0 | 1 | 10 | 11 | 20 | 30 | -1

/** An order that was placed. */
export interface MallOrder extends Pick<Quote, 'goods' | 'off' | 'freight' | 'pay'> {
  id: string
  order_no: string
  status: OrderStatus
  lines: OrderedLine[]
  /** The merchant, or the store of a chain, that sells it. */
  store: string
  activity_type: number
  dispatch_type: string
  /** What the buyer sent along: remark, contact, invoice. */
  sent: Partial<Record<string, string>>
  address?: ReturnType<typeof addressesOf>[number]
  /** Milliseconds. */
  placed: number
  paid?: number
  /** When the deposit of a presale was paid. */
  deposited?: number
  /** A payment has begun, and no money has come. */
  isOwed?: boolean
  pay_type?: string
  done?: number
  commented?: boolean
  /** How far an after-sale is, by the line's id; "0" for all that was ordered. */
  refunds?: Record<string, number>
}

const made = kept('orders made', () => ({ count: 0 }))

/** The member's orders, the newest first. */
export const ordersOf = perMember('orders', (): MallOrder[] => [])

export function addOrder(member: MallMember, order: Omit<MallOrder, 'id' | 'order_no' | 'placed'> & { placed?: number }): MallOrder {
  const id = String(5001 + made.count++)
  const added = { placed: Date.now(), ...order, id, order_no: `SN20270${id}88` }
  ordersOf(member).unshift(added)
  return added
}

export const orderOf = (member: MallMember, id?: string) => ordersOf(member).find(order => order.id === id)
