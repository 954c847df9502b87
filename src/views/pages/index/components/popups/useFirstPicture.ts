import { useEventListener, useTimeoutFn } from '@vueuse/core'
import { ref } from 'vue'
import { useOpenPage } from '@/runtime/pages'

/** For so many milliseconds a page may stand without a picture. */
const LONGEST = 1500

/** True once the buyer sees a first picture of the page, or has waited for it. */
export function useFirstPicture() {
  const { scroller } = useOpenPage()
  const pictures = Array.from(scroller?.querySelectorAll('img') ?? [])
  const stands = ref(pictures.some(({ complete, naturalWidth }) => complete && naturalWidth > 0))
  const see = () => stands.value = true
  useEventListener(scroller, 'load', see, { capture: true, once: true })
  useTimeoutFn(see, LONGEST)
  return stands
}
