/*
 * Builds the member's figures from the login and setting stores: a fixed table is filtered by the
 * shop's choice, then its values are tidied.
 */
import type { Length } from '@/api/records/decoration'
import { same } from '@/common/value'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'

/** What the member owns, in the order in which the shop numbers it, as far as the shop wants it shown. */
export function getFinance(chosen: Length[] = [0, 1]) {
  const { balance, credit, credit_total, coupon_total, gift_card_count } = useLoginStore().userInfo
  const { systemSetting: { balance_text, credit_text }, giftSetting, hasPlugin } = useSettingStore()
  // The position is the number that the shop stores, 0 for the balance up to 3 for gift cards, so
  // a new entry belongs at the end.
  const all = [
    { target: 'member/money', label: balance_text, value: balance, offered: true },
    { target: 'member/credit', label: credit_text, value: Number(credit_total) > 0 ? credit_total : credit, offered: true },
    { target: 'member/coupon', label: '优惠券', value: coupon_total, offered: true },
    { target: 'member/giftCard', label: giftSetting.card_title, value: gift_card_count, offered: hasPlugin('giftCard') },
  ] as const
  // Filtering comes first, while `key` is still that number. Missing values and "0.00" both become
  // "0".
  return all
    .filter(({ offered }, key) => offered && chosen.some(wanted => same(wanted, key)))
    .map(({ target, label, value }) => ({ target, label, value: value && Number(value) !== 0 ? value : '0' }))
}
