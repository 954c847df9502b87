import type { CouponTerms } from './coupon'
import type { Amount } from './goods'
import type { Flag } from './settings'

/** What a buyer gets as a new member, or for an order. */
export interface Reward {
  /** The look of its pop-up, from 0 on. */
  popup_type?: number | string
  coupon_info?: (CouponTerms & { coupon_name: string, content?: string })[]
  credit?: Amount
  balance?: Amount
  member_card?: { card_title?: string, option_name?: string }
  /** The kinds of things in it; "4" is a red packet. */
  reward_array?: string[]
  red_package?: { money?: Amount } | null
  log_id?: string
}

export interface ShoppingReward extends Omit<Reward, 'red_package'> {
  send_type: string
  ecard_coupon_info: unknown
  /** JSON text. */
  red_package?: string
}

/** The kinds of things in a gift, as the server numbers them. */
export const TICKET = { coupon: 1, credit: 2, balance: 3, giftCard: 4, freeShipping: 5, creditMultiple: 6, memberDayDiscount: 7, redPacket: 98, memberCard: 99 }

/** One thing in a gift; each kind has fields of its own. */
export interface Ticket extends Partial<CouponTerms> {
  /** One of `TICKET`. */
  type: number | string
  value?: Amount
  title?: string
  cardTitle?: string
  name?: string
  option_name?: string
  gift_card_title?: string
  gift_card_option?: Amount
  /** What a coupon is good for, in the shop's words. */
  content?: string
}

/** What the shop gives on a holiday, a birthday or its members' day, as its pop-up shows it. */
export interface Gift {
  rules: {
    /** "1" to "4". */
    pop_type: string
    pop_text?: string
    button_text?: string
  }
  contents: Ticket[]
}

/** It comes again until the buyer has seen it. */
export interface WaitingGift extends Gift {
  receive_id: string
}

/** Cash that waits to be received. */
export interface RedPacket {
  id: string
  /** What it is for, as a number of the server's. */
  scene: number | string
  money: Amount
  create_time: string
  expire_time: string
  extend: { blessing?: string, limit?: string }
}

/** Credits that expire soon. */
export interface CreditClean {
  tips: Flag
  settings: { tips_text: string, jump_status?: Flag, jump_url?: string }
}
