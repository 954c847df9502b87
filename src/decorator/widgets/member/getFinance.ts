import { same } from '@/common/value'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'

/** What the member owns, in the order in which the shop numbers it, as far as the shop wants it shown. */
export function getFinance(chosen: (string | number)[] = [0, 1]) {
  const { balance, credit, credit_total, coupon_total, gift_card_count } = useLoginStore().userInfo
  const { systemSetting: { balance_text, credit_text }, giftSetting, hasPlugin } = useSettingStore()
  return [
    { action: 'money', label: balance_text || '余额', value: balance },
    { action: 'credit', label: credit_text || '积分', value: Number(credit_total) > 0 ? credit_total : credit },
    { action: 'coupon', label: '优惠券', value: coupon_total },
    { action: 'giftCard', label: giftSetting.card_title || '礼品卡', value: gift_card_count, hidden: !hasPlugin('giftCard') },
  ]
    .filter(({ hidden }, key) => !hidden && chosen.some(wanted => same(wanted, key)))
    .map(({ action, label, value }) => ({ action, label, value: !value || Number(value) === 0 ? '0' : value }))
}
