/*
 * Waits for a prescription by polling, for at most 10 seconds. Whatever ends the wait calls tell:
 * the poll with true, the time limit with false, leaving the page with true, which spares the
 * buyer the toast and the redirect.
 */
import { useTimeoutFn } from '@vueuse/core'
import { onUnmounted } from 'vue'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { usePoll } from '@/composables/usePoll'
import { replace } from '@/router/navigate'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { useMedicineStore } from '@/store/medicine'

const LONGEST = 10000

/** Medicine is ordered once a doctor has written the prescription; without one the buyer asks again. */
export function usePrescription() {
  // Does nothing until a wait begins, so leaving the page earlier is harmless.
  let tell = (_written: boolean) => {}
  const { start, stop } = usePoll(async () => {
    const isWritten = ok(await goodApi.getInquiryStatus({ id: useMedicineStore().inquiryId }, { errorToast: false }))
    if (isWritten) tell(true)
    return isWritten
  }, { first: 0, every: 1000 })
  const limit = useTimeoutFn(() => tell(false), LONGEST, { immediate: false })
  // Who has left the page waits no more.
  onUnmounted(() => tell(true))
  const askAgain = useTimeoutFn(() => replace('/pagesGoods/medicine/index'), 1000, { immediate: false })

  return async function awaitPrescription() {
    // Has to stand before start, as the poll reports to whatever tell holds then.
    const written = new Promise<boolean>(resolve => tell = resolve)
    start()
    limit.start()
    const isWritten = await withLoading(written, '获取处方单信息中...')
    stop()
    limit.stop()
    if (isWritten) return
    toast('开方失败，请重新问诊')
    askAgain.start()
    // Rejects, so that useConfirmation doesn't go on to ask for the price.
    throw new Error('开方失败，请重新问诊')
  }
}
