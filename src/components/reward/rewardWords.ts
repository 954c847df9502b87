import { useSettingStore } from '@/store/setting'

/** What the shop calls its credits and its balance. */
export function rewardWords() {
  const { credit_text, balance_text } = useSettingStore().systemSetting
  return { credit: credit_text || '积分', balance: balance_text || '余额' }
}
