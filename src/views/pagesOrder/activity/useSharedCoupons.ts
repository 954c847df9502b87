import { computed, ref } from 'vue'
import { fissionCouponApi } from '@/api/fissionCouponApi'
import { ok } from '@/api/http/operation'
import { NEED_BIND_MOBILE_CODE } from '@/api/http/resultCodes'
import { oneAtATime } from '@/common/timing'
import { useAnswer } from '@/composables/useAnswer'
import { HOME } from '@/router/home'
import { replace } from '@/router/navigate'
import { onPageShow, topPage, useOpenPage } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { useLoginStore } from '@/store/login'

const NO_ACTIVITY = { error: 113200, message: '尚无可参与的奖励活动' }
const MOMENT = 1000

/** The coupons of one order, for who shares them and for friends, who take one out of a red packet. */
export function useSharedCoupons(fission_coupon_order_id: string) {
  const page = useOpenPage()
  const login = useLoginStore()
  /** Who has to log in first stays. */
  const leave = () => setTimeout(() => page === topPage() && login.isLogin && replace(HOME), MOMENT)

  async function getDetail(): ReturnType<typeof fissionCouponApi.getActivityInfo> {
    if (!fission_coupon_order_id) return NO_ACTIVITY
    const answer = await fissionCouponApi.getActivityInfo({ fission_coupon_order_id, only_list: 1 }, { errorToast: false })
    if (ok(answer)) return answer
    const refusal = answer.error === NO_ACTIVITY.error ? NO_ACTIVITY : answer
    toast(refusal.message)
    leave()
    return refusal
  }
  const source = useAnswer(getDetail)

  const isShare = computed(() => {
    const sharer = source.answer?.shared.invite_member_id
    return !sharer || sharer === login.userInfo.id
  })

  /** Friends find a red packet each time they come. */
  const isOpened = ref(false)
  onPageShow(() => {
    isOpened.value = false
    if (source.answer) void source.load()
  })
  const isReceive = computed({
    get: () => !isShare.value && !isOpened.value,
    set: isShown => isOpened.value = !isShown,
  })

  const receiveActivity = oneAtATime(async () => {
    const answer = await fissionCouponApi.receiveActivity({ fission_coupon_order_id })
    // Once a phone is bound, the red packet can be opened.
    if (answer.error === NEED_BIND_MOBILE_CODE) return
    if (!ok(answer)) return leave()
    toast(answer.message)
    void source.load()
    setTimeout(() => isOpened.value = true, MOMENT)
  })

  return { source, isShare, isReceive, receiveActivity }
}
