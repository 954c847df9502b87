import type { ShopWords } from './ticketFace'
import type { Gift, Reward, ticket } from '@/api/records/reward'
import type { Sent } from '@/common/read'
import { gift, TICKET } from '@/api/records/reward'

/** What is said of the credits and of the money in a reward. */
const occasions = {
  newGifts: ['新人专享', '新人赠送'],
  consumeReward: ['消费奖励', '消费奖励'],
  shoppingReward: ['购物奖励', '购物奖励'],
} as const

/** In a reward's list of what it holds. */
export const RED_PACKET = '4'

/** Lays a reward out as the tickets that its pop-up shows. */
export function giftOf(kind: keyof typeof occasions, reward: Reward, words: ShopWords): Gift {
  const { popup_type, coupon_info, credit, balance, member_card, reward_array, red_package: { money } } = reward
  const [forCredit, forMoney] = occasions[kind]

  const contents: Sent<typeof ticket>[] = []
  if (member_card.card_title) contents.push({ type: TICKET.memberCard, title: member_card.card_title, option_name: member_card.option_name })
  if (reward_array.includes(RED_PACKET) && Number(money)) contents.push({ type: TICKET.redPacket, title: forMoney, value: money })
  for (const coupon of coupon_info) contents.push({ ...coupon, type: TICKET.coupon, value: coupon.coupon_name })
  if (credit) contents.push({ type: TICKET.credit, cardTitle: forCredit + words.credit_text, value: credit })
  if (Number(balance)) contents.push({ type: TICKET.balance, cardTitle: forMoney + words.balance_text, value: balance })
  return gift({ rules: { pop_type: popup_type + 1 }, contents })
}
