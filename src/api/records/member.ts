import type { Reads } from '@/common/read'
import { amount, flag, listOf, maybe, number, record, text } from '@/common/read'
import { form } from './form'

/** A member as the server describes one; after a mere login check only the id is known. */
export const member = record({
  id: text,
  nickname: text,
  avatar: text,
  /** The bound phone; empty without one. */
  mobile: text,
  has_password: flag,
  birth_year: text,
  birth_month: text,
  birth_day: text,
  province: text,
  city: text,
  area: text,
  balance: amount,
  credit: text,
  credit_total: text,
  level_id: text,
  level_name: text,
  /** The member's labels. */
  group_id: listOf(text),
  /** 10 while the member still has to fill in the shop's registration form. */
  register_form_status: number,
  /** What the member answered in the shop's form. */
  form,
  /** Where the member registered, as a code, and when. */
  source: text,
  create_time: text,
  order_num: number,
  coupon_num: number,
  /** Those that can be used now. */
  coupon_total: number,
})
export interface Member extends Reads<typeof member> {}

/** The merchant's shop that a member runs in the mall. */
export const ownShop = record({
  /** The mall has let it in. */
  is_settled: flag,
  /** Its mini program. */
  app_id: text,
})
export interface OwnShop extends Reads<typeof ownShop> {}

export const userInfo = {
  data: member,
  merchant: ownShop,
  /** What the shop asks its new members; without an id it asks nothing. */
  register_form: maybe(form),
  /** Gift cards that can be used now. */
  gift_card: record({ active_count: number }),
  /** The member may verify orders. */
  is_verify: flag,
}
