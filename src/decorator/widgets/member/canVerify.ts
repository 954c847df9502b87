import { same } from '@/common/value'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'

/** The member is one of the shop's staff who verify orders. */
export function canVerify() {
  const { is_merchant, is_chain_shop } = useSettingStore()
  return same(useLoginStore().userInfo.is_verify, 1) && !is_merchant && !is_chain_shop
}
