import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'

/** The member is one of the shop's staff who verify orders. */
export function canVerify() {
  const { is_merchant, is_chain_shop } = useSettingStore()
  return useLoginStore().userInfo.is_verify && !is_merchant && !is_chain_shop
}
