import type { MemberCard } from '@/api/records/memberCard'
import { same } from '@/common/value'

export interface MemberCardSettings {
  /** "0" for the card's own words. */
  memberCardTextType?: string
  memberCardText?: string
  memberCardBtnText?: string
  /** "0" for the dark look. */
  memberCardStyle?: string
}

/** How the member centre offers the shop's card: to buy it, or to renew it. */
export function getMemberCard(card: MemberCard, { memberCardTextType, memberCardText, memberCardBtnText }: MemberCardSettings) {
  if (card.is_part_open && !card.is_all_expiration) {
    return {
      title: card.title,
      subtitle: `累计节省￥${card.member_card_member_discount_price}`,
      button: card.is_part_renew && card.status !== '2' ? '去续费' : '',
    }
  }
  return same(memberCardTextType ?? 0, 0)
    ? { title: card.title, subtitle: card.sub_title, button: '去开通' }
    : { title: memberCardText, subtitle: '', button: memberCardBtnText }
}
