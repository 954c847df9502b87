/*
 * Lists and deletes the people who pick up a member's orders. Members who have ordered start with
 * two contacts, others with none, and a deletion changes the member's own array.
 */
import type { contact } from '@/api/records/address'
import type { Sent } from '@/common/read'
import { orderApi } from '@/api/orderApi'
import { refuse, serveMember } from '../server/serve'
import { perMember } from './members'

/** Who has picked up a member's orders. */
export const contactsOf = perMember('contacts', ({ order_num }): Sent<typeof contact>[] => Number(order_num)
  ? [{ id: 1, name: '林小满', mobile: '13800000001', is_default: 1 }, { id: '2', name: '林建国', mobile: '13900000088', is_default: '0' }]
  : [])

serveMember(orderApi.getContact, ({ page = 1 }, { member }) => {
  const all = contactsOf(member)
  // Page 2 takes places 10 to 19; total counts all pages.
  return { list: all.slice((Number(page) - 1) * 10, Number(page) * 10), total: all.length }
})

serveMember(orderApi.deleteContact, ({ id }, { member }) => {
  // Stored ids may be numbers or strings, while the request's id is text.
  const place = contactsOf(member).findIndex(contact => String(contact.id) === id)
  if (place < 0) return refuse('联系人不存在')
  contactsOf(member).splice(place, 1)
  return {}
})
