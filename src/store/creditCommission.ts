import { isOn } from '@/common/value'
import { useSettingStore } from './setting'

/** The shop pays commission in credits beside money. */
export function showCommissionIntegral() {
  const { is_merchant, commission } = useSettingStore()
  return !is_merchant && isOn(commission.is_open_integral)
}

/** It did so at some time, and has records of it. */
export function hasOpenCommissionIntegral() {
  const { is_merchant, commission } = useSettingStore()
  return !is_merchant && isOn(commission.is_history_open_integral)
}
