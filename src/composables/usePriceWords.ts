/*
 * Gathers words from three parts of the settings into one computed object; without a word under
 * `dispatch_name[30]`, `intracity` gets the fixed one.
 */
import type { PriceWords } from '@/rules/checkout/priceRows'
import { computed } from 'vue'
import { useSettingStore } from '@/store/setting'

/** The shop's words in the rows of a price. */
export function usePriceWords() {
  const setting = useSettingStore()
  return computed((): PriceWords => {
    const { systemSetting: { credit_text, balance_text, dispatch_name }, giftSetting: { card_title }, pick: { tihuoka } } = setting
    return { credit_text, balance_text, card_title, tihuoka, intracity: dispatch_name[30] || '同城配送' }
  })
}
