/*
 * Lays each row's state over one open, renewable card, passes it through the `memberCard` record
 * and checks the words that `getMemberCard` offers.
 */
import type { MemberCardSettings } from './getMemberCard'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { memberCard } from '@/api/records/memberCard'
import { getMemberCard } from './getMemberCard'

const card = { title: '黑卡', sub_title: '全年 9.5 折', is_part_open: true, is_all_expiration: false, is_part_renew: true, status: '1', member_card_member_discount_price: '86.50' }
const ownWords: MemberCardSettings = { memberCardTextType: '1', memberCardText: '开卡立省', memberCardBtnText: '看看' }

// Flags and status arrive in mixed forms, such as 1, "0" or the number 2. The record has to even
// them out, because `getMemberCard` tests plain truth and compares the status with the string "2".
it.each<[string, Sent<typeof memberCard>, MemberCardSettings, (string | undefined)[]]>([
  ['an open card', {}, ownWords, ['黑卡', '累计节省￥86.50', '去续费']],
  ['an open card that is no longer sold', { status: 2 }, ownWords, ['黑卡', '累计节省￥86.50', '']],
  ['an open card that can\'t be renewed', { is_part_renew: '0' }, ownWords, ['黑卡', '累计节省￥86.50', '']],
  ['an expired card', { is_all_expiration: 1 }, { memberCardTextType: '0' }, ['黑卡', '全年 9.5 折', '去开通']],
  ['no card, in the shop\'s own words', { is_part_open: 0 }, ownWords, ['开卡立省', '', '看看']],
])('offers %s', (_, state, settings, words) => {
  // The words are compared by position, so `getMemberCard` must keep the order title, subtitle,
  // button.
  expect(Object.values(getMemberCard(memberCard({ ...card, ...state }), settings))).toEqual(words)
})
