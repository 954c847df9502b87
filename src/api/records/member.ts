import type { FormRecord } from './form'
import type { Flag } from './settings'

/** A member as the server describes one; after a mere login check only the id is known. */
export interface Member {
  id: string
  nickname?: string
  avatar?: string
  /** The bound phone; empty without one. */
  mobile?: string
  has_password?: Flag
  birth_year?: string | number
  birth_month?: string | number
  birth_day?: string | number
  province?: string
  city?: string
  area?: string
  balance?: string | number
  credit?: string | number
  credit_ecard?: string | number
  credit_total?: string | number
  level_id?: string
  level_name?: string
  /** The member's labels. */
  group_id?: (number | string)[]
  member_code?: string
  /** 10 while the member still has to fill in the shop's registration form. */
  register_form_status?: number | string
  /** What the member answered in the shop's form. */
  form?: FormRecord
  /** Where the member registered, as a code, and when. */
  source?: number | string
  create_time?: string
  order_num?: number | string
  coupon_num?: number | string
  /** Those that can be used now. */
  coupon_total?: number | string
  /** Gift cards that can be used now. */
  gift_card_count?: number | string
  /** The member may verify orders. */
  is_verify?: Flag
}

/** The merchant's shop that a member runs in the mall. */
export interface OwnShop {
  /** The mall has let it in. */
  is_settled?: Flag
  /** Its mini program. */
  app_id?: string
}

export interface UserInfo {
  data: Member
  merchant?: OwnShop
  register_form?: FormRecord
  gift_card?: { active_count: number | string }
  /** The member may verify orders. */
  is_verify?: Flag
}
