import type { ReadFields, Reads } from '@/common/read'
import { amount, flag, json, listOf, number, or, record, text } from '@/common/read'
import { couponTerms } from './coupon'

/** What a buyer gets as a new member, or for an order. */
const rewardFields = {
  /** The look of its pop-up, from 0 on. */
  popup_type: number,
  coupon_info: listOf(record({ ...couponTerms, coupon_name: text, content: text })),
  credit: number,
  balance: amount,
  member_card: record({ card_title: text, option_name: text }),
  /** The kinds of things in it; "4" is a red packet. */
  reward_array: listOf(text),
  log_id: text,
}
const redPackage = record({ money: amount })
export const reward = { ...rewardFields, red_package: redPackage }
export interface Reward extends ReadFields<typeof reward> {}
export const shoppingReward = { ...rewardFields, send_type: text, red_package: json(redPackage) }

/** The kinds of things in a gift, as the server numbers them. */
export const TICKET = { coupon: 1, credit: 2, balance: 3, giftCard: 4, freeShipping: 5, creditMultiple: 6, memberDayDiscount: 7, redPacket: 98, memberCard: 99 }

/** One thing in a gift; each kind has fields of its own. */
export const ticket = record({
  ...couponTerms,
  /** One of `TICKET`. */
  type: number,
  value: text,
  title: text,
  cardTitle: text,
  name: text,
  option_name: text,
  gift_card_title: text,
  gift_card_option: amount,
  /** What a coupon is good for, in the shop's words. */
  content: text,
})
export interface Ticket extends Reads<typeof ticket> {}

/** What the shop gives on a holiday, a birthday or its members' day, as its pop-up shows it. */
const giftFields = {
  rules: record({
    /** "1" to "4". */
    pop_type: text,
    pop_text: text,
    button_text: or(text, '立即领取'),
  }),
  contents: listOf(ticket),
}
export const gift = record(giftFields)
export interface Gift extends Reads<typeof gift> {}

/** It comes again until the buyer has seen it. */
export const waitingGift = record({ ...giftFields, receive_id: text })
export interface WaitingGift extends Reads<typeof waitingGift> {}

/** Cash that waits to be received. */
export const redPacket = record({
  id: text,
  /** What it is for, as a number of the server's. */
  scene: text,
  money: amount,
  create_time: text,
  expire_time: text,
  extend: record({ blessing: text, limit: text }),
})
export interface RedPacket extends Reads<typeof redPacket> {}

/** Credits that expire soon. */
export const creditClean = record({
  tips: flag,
  settings: record({ tips_text: text, jump_status: flag, jump_url: text }),
})
export interface CreditClean extends Reads<typeof creditClean> {}
