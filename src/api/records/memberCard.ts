import type { Reads } from '@/common/read'
import { amount, flag, record, text } from '@/common/read'

/** The membership card that the shop sells, and how far this member has it. */
export const memberCard = record({
  title: text,
  sub_title: text,
  /** The member has bought it, in one of its forms at least. */
  is_part_open: flag,
  is_all_expiration: flag,
  is_part_renew: flag,
  /** "2" when it is no longer valid. */
  status: text,
  /** What it has saved the member so far. */
  member_card_member_discount_price: amount,
})
export interface MemberCard extends Reads<typeof memberCard> {}
