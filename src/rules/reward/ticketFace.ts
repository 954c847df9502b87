import type { Ticket } from '@/api/records/reward'
import type { SystemSetting } from '@/api/records/settings'
import { TICKET } from '@/api/records/reward'
import { money } from '@/common/price'
import { couponFace } from '../coupon/couponFace'

/** What the shop calls its credits and its balance. */
export type ShopWords = Pick<SystemSetting, 'credit_text' | 'balance_text'>

export interface TicketFace {
  /** Its ground. */
  look: 'coupon' | 'card' | 'memberCard'
  /** Around the amount: "¥" before it, "折" after it. */
  sign?: string
  value?: string
  unit?: string
  /** In place of an amount. */
  icon?: string
  title?: string
  line?: string
}

function coupon({ coupon_sale_type, discount_price, enough, content, value }: Ticket) {
  const face = couponFace({ coupon_sale_type, discount_price, enough })
  const terms = `满${money(enough)}${face.unit ? '享' : '减'}${face.value}${face.unit}`
  return { ...face, look: 'coupon' as const, title: value, line: content || terms }
}

const kinds: Record<number, (ticket: Ticket, words: ShopWords) => Partial<TicketFace>> = {
  [TICKET.coupon]: coupon,
  [TICKET.credit]: ({ value, cardTitle }, { credit_text }) => ({ value: money(value), title: cardTitle || `${credit_text}奖励` }),
  [TICKET.balance]: ({ value, cardTitle }, { balance_text }) => ({ sign: '¥', value: money(value), title: cardTitle || `${balance_text}奖励` }),
  [TICKET.giftCard]: ({ gift_card_title, gift_card_option }) => ({ icon: 'icon-m-gift-card', title: gift_card_title, line: `面值¥${money(gift_card_option)}` }),
  [TICKET.freeShipping]: ({ name }) => ({ icon: 'icon-m-delivery', title: name }),
  [TICKET.creditMultiple]: ({ value }) => ({ value, unit: '倍', title: `消费得${value}倍积分` }),
  [TICKET.memberDayDiscount]: ({ value }) => ({ value, unit: '折', title: '会员日消费折扣' }),
  [TICKET.redPacket]: ({ value, title }) => ({ sign: '¥', value: money(value), title }),
  [TICKET.memberCard]: ({ title, option_name }) => ({ look: 'memberCard', title, line: option_name }),
}

/** What stands on a ticket of a gift; nothing on one of a kind that the app doesn't know. */
export const ticketFace = (ticket: Ticket, words: ShopWords): TicketFace => ({ look: 'card', ...kinds[ticket.type]?.(ticket, words) })
