import type { Envelope, Params } from '@/api/http/endpoint'
import type { Operation } from '@/api/http/operation'
import type { Fields } from '@/common/read'
import { useIntervalFn, useNow } from '@vueuse/core'
import { computed, reactive, ref, watch } from 'vue'
import { ok } from '@/api/http/operation'
import { loginApi } from '@/api/loginApi'
import { validCode, validMobile, validVerify } from '@/common/validate'
import { toast } from '@/runtime/toast'
import { useChecks } from './useChecks'

const WAIT = 60

interface Options {
  /** What the code is for, as the server calls it. */
  type: string
  /** What sends the code and what draws the picture, where that isn't the login's own. */
  send?: (params: Params) => Promise<Envelope>
  getCapture?: typeof loginApi.getCapture
}

export type SmsForm = ReturnType<typeof useSmsForm>

/** A phone, the picture code that shows a person at work, and the code that is sent to the phone. */
export function useSmsForm({ type, send = loginApi.sendSms, getCapture = loginApi.getCapture }: Options) {
  const model = reactive({ mobile: '', verify_code: '', code: '' })
  const { errors, check } = useChecks(model, { mobile: validMobile, verify_code: validVerify, code: validCode })

  const picture = ref('')
  async function drawPicture() {
    const answer = await getCapture()
    model.verify_code = ''
    if (ok(answer)) picture.value = answer.image
  }
  void drawPicture()

  // Read off the clock: timers stand still while the buyer reads the message.
  const now = useNow({ scheduler: tick => useIntervalFn(tick, 1000) })
  const sentAt = ref(-Infinity)
  const secondsLeft = computed(() => Math.max(0, WAIT - Math.floor((now.value.getTime() - sentAt.value) / 1000)))
  const sending = ref(false)
  // Who corrects the phone needn't wait.
  watch(() => model.mobile, () => sentAt.value = -Infinity)

  async function sendCode() {
    if (sending.value || secondsLeft.value) return
    check()
    // It's what the buyer is about to get.
    delete errors.value.code
    if (errors.value.mobile || errors.value.verify_code) return
    sending.value = true
    try {
      const { mobile, verify_code } = model
      const { error } = await send({ mobile, verify_code, type })
      if (error) return await drawPicture()
      sentAt.value = now.value.getTime()
      toast('发送成功')
    }
    finally {
      sending.value = false
    }
  }

  /** Hands the codes to an operation; a refusal uses the picture up. */
  async function submit<Named extends Fields>(operation: Operation<Named>, more: Params = {}) {
    const answer = await operation({ ...model, ...more })
    if (!ok(answer)) void drawPicture()
    return answer
  }

  return { model, errors, check, picture, drawPicture, secondsLeft, sending, sendCode, submit }
}
