/*
 * Checks that `forgetMember`, as a Pinia plugin, empties the stores that hold a member's data once
 * another member takes over. The stores are filled for member 1, then compared with their
 * untouched state after member 2 arrives.
 */
import { createPinia } from 'pinia'
import { expect, it } from 'vitest'
import { createApp } from 'vue'
import { memberCard } from '@/api/records/memberCard'
import { useFormStore } from '@/store/form'
import { useLoginStore } from '@/store/login'
import { useMemberStore } from '@/store/member'
import { useMemberCardStore } from '@/store/memberCard'
import { forgetMember } from './storeOptions'

it.each([
  ['logs in after a logout', () => useLoginStore().setLogin(false)],
  ['takes the place of an account that was merged', () => {}],
])('a member who %s finds nothing of the former one', (_, leave) => {
  // Plugins reach just the stores created after the app has taken up Pinia, so this comes first.
  createApp({}).use(createPinia().use(forgetMember))
  const login = useLoginStore()
  const [member, card, form] = [useMemberStore(), useMemberCardStore(), useFormStore()]
  const held = () => JSON.stringify([member.$state, card.$state, form.$state])
  const nothing = held()

  login.setUserInfo({ id: '1' })
  login.setLogin(true)
  member.transferData.member = { nickname: '林小满' }
  card.memberCard = memberCard({ member_card_member_discount_price: '88.00' })
  form.setForm({ id: '7', content: [] })

  leave()
  login.setLogin(true)
  login.setUserInfo({ id: '2' })
  expect(held()).toBe(nothing)
})
