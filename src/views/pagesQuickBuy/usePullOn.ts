import type { Ref } from 'vue'
import { useEventListener } from '@vueuse/core'
import { useOpenPage } from '@/runtime/pages'

/** Less is a slip of the finger. */
const FAR = 80

/** Acts when a finger pulls on where the page has come to its end. */
export function usePullOn(element: Ref<HTMLElement | null>, act: () => unknown) {
  const page = useOpenPage()
  let from = 0

  useEventListener(element, 'touchstart', ({ touches }: TouchEvent) => {
    const { scrollTop, clientHeight, scrollHeight } = page.scroller!
    from = scrollTop + clientHeight > scrollHeight - 2 ? touches[0]!.clientY : 0
  }, { passive: true })
  useEventListener(element, 'touchend', ({ changedTouches }: TouchEvent) => {
    if (from - changedTouches[0]!.clientY > FAR) act()
  })
}
