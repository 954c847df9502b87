import { computed, ref, watch } from 'vue'
import { quickBuyApi } from '@/api/quickBuyApi'
import { useAnswer } from '@/composables/useAnswer'
import { HOME } from '@/router/home'
import { auto, back } from '@/router/navigate'
import { topPage, useOpenPage } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { useLoginStore } from '@/store/login'

interface Refusal {
  desc: string
  btn: string
  go: () => unknown
}

/** Who may not see the page is shown the way on. */
const refusals: Partial<Record<number, Refusal>> = {
  915022: { desc: '需要登录后浏览', btn: '登录', go: () => useLoginStore().setModal(true) },
  915024: { desc: '暂无浏览权限，请联系商城管理员', btn: '去首页', go: () => auto(HOME) },
}

const LEAVE = 1500

/** What the shop sells quickly under this id. Members may get something else than guests. */
export function useQuickBuy(id: string) {
  const page = useOpenPage()
  const error = ref(0)
  const source = useAnswer(async () => {
    error.value = 0
    const answer = id ? await quickBuyApi.getquickBuyInfo({ id }, { errorToast: false }) : { error: 1, message: '活动不存在' }
    error.value = answer.error
    return answer
  })
  const refusal = computed(() => source.state === 'failed' ? refusals[error.value] : undefined)

  // For any other reason there is nothing to stay for.
  watch(() => source.state === 'failed' && error.value > 0 && !refusal.value, isOver => {
    if (!isOver) return
    toast(source.reason)
    setTimeout(() => topPage() === page && back(), LEAVE)
  })
  watch(() => useLoginStore().isLogin, () => source.answer && source.load())
  return { source, refusal }
}
