import type { Amount } from './goods'
import type { Flag } from './settings'

/** The membership card that the shop sells, and how far this member has it. */
export interface MemberCard {
  title: string
  sub_title: string
  /** The member has bought it, in one of its forms at least. */
  is_part_open: Flag
  is_all_expiration: Flag
  is_part_renew: Flag
  /** "2" when it is no longer valid. */
  status: number | string
  /** What it has saved the member so far. */
  member_card_member_discount_price: Amount
}
