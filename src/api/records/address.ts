import type { Reads } from '@/common/read'
import { flag, listOf, number, record, text } from '@/common/read'

/** Where a member gets parcels. Abroad the province is "国外", and city and area are empty. */
export const memberAddress = record({
  id: text,
  name: text,
  mobile: text,
  province: text,
  city: text,
  area: text,
  address: text,
  /** Of the area, or the whole country. */
  address_code: text,
  is_default: flag,
})
export interface MemberAddress extends Reads<typeof memberAddress> {}

/** Who picks up what a member has ordered. */
export const contact = record({ id: text, name: text, mobile: text, is_default: flag })
export interface Contact extends Reads<typeof contact> {}

export const addressPage = record({ list: listOf(memberAddress), total: number })
