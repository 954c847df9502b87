/*
 * Compares names: the levels with a discount are fetched at each login and emptied at logout, and
 * the member's current level name is looked up among them.
 */
import { computed, ref, watch } from 'vue'
import { ok } from '@/api/http/operation'
import { memberApi } from '@/api/memberApi'
import { useLoginStore } from '@/store/login'

/** Whether this member's level pays less. */
export function useLevelDiscount() {
  const login = useLoginStore()
  const levels = ref<string[]>([])
  watch(() => login.isLogin, async isLogin => {
    // A login check alone doesn't bring the level.
    const [answer] = isLogin ? await Promise.all([memberApi.levelList(), login.userInfo.level_name ?? login.refreshMember()]) : []
    // A refused answer counts as no discounts; flatMap drops the levels without one.
    levels.value = answer && ok(answer) ? answer.data.flatMap(({ level_name, is_discount }) => is_discount ? level_name : []) : []
  }, { immediate: true })
  return computed(() => levels.value.includes(login.userInfo.level_name ?? ''))
}
