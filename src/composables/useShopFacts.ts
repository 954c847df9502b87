/*
 * Narrows the setting store to the values that rules take, so they needn't know the store;
 * `hasCommission` is asked of `hasPlugin`, the others are read directly.
 */
import type { ShopFacts } from '@/rules/shop/shopFacts'
import { computed } from 'vue'
import { useSettingStore } from '@/store/setting'

/** The shop as rules ask for it. */
export function useShopFacts() {
  const setting = useSettingStore()
  return computed((): ShopFacts => {
    const { systemSetting: { credit_text, balance_text, groups_fission }, showCommissionIntegral } = setting
    return { credit_text, balance_text, groups_fission, showCommissionIntegral, hasCommission: setting.hasPlugin('commission') }
  })
}
