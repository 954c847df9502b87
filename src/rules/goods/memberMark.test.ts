/*
 * Checks which mark stands beside a member price, and which source wins when several apply. The
 * answers go through `saleOf`, so the rules see a complete detail record though each case gives
 * only a few fields.
 */
import type { detailInfo } from '@/api/records/goodsDetail'
import type { SentFields } from '@/common/read'
import { expect, it } from 'vitest'
import { saleOf } from '../purchase/saleForTests'
import { memberMark } from './memberMark'

const discount = (member_level_discount_type: number, activity: SentFields<typeof detailInfo>['activity'] = []) => ({ data: { goods: { member_level_discount_type } }, activity })
/**
 * The amount plays no part in the mark; it matters only that a member price is there.
 */
const price = { member_price: { min_price: 9, max_price: 9 } }
const card = { member_card: { is_member_card_price: 1, abbreviation: '黑卡' } }

// Type 1 relies on the level alone, so a price of its own doesn't help when the level has no
// discount. Types 2 and 3 need that price, whatever the level. A card goes before both, and only
// the member day ignores the shop's switch.
it.each<[what: string, SentFields<typeof detailInfo>, levelHasDiscount: boolean, isShown: boolean, text: string | undefined]>([
  ['a discount of the level', discount(1), true, true, '会员价'],
  ['a level without one', discount(1, price), false, true, undefined],
  ['a price of its own', discount(2, price), false, true, '会员价'],
  ['none that is lower', discount(3), true, true, undefined],
  ['a card, whatever the level', discount(2, { ...price, ...card }), true, true, '黑卡'],
  ['a shop that doesn\'t tell', discount(2, { ...price, ...card }), true, false, undefined],
  ['a member day, also there', discount(0, { member_day_discount: '1' }), false, false, '会员日特惠'],
])('%s', (_, answer, levelHasDiscount, isShown, text) => {
  expect(memberMark(saleOf(answer).detail, levelHasDiscount, isShown)?.text).toBe(text)
})
