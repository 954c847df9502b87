import type { Ref, ShallowRef } from 'vue'
import type { DecoratedPage } from './decoratedPage'
import type { Widget } from '@/api/records/decoration'
import { useEventListener, useTimeoutFn } from '@vueuse/core'
import { computed, ref, watch, watchEffect } from 'vue'
import { realPx2rpx, rpx } from '@/platform/screen'
import { useOpenPage } from '@/runtime/pages'
import { heightOf } from './widgetTable'

/** How many widgets of the list, from `start` on, fill a height in rpx; one at least while there are any. */
function getComponentsLength(list: Widget[], height: number, start: number) {
  let length = start
  for (let filled = 0; filled < height && length < list.length; length++) filled += heightOf(list[length]!)
  return length
}

/** Acts each time the element comes into view, or some way before, and again while it stays there. */
function whenSeen(element: Readonly<ShallowRef<HTMLElement | null>>, ahead: Ref<boolean>, act: () => unknown) {
  const page = useOpenPage()
  const acted = ref(0)
  watch([element, () => page.scroller, ahead, acted], ([target, root, early], _, onCleanup) => {
    if (!target) return
    // The bottom menu hides what is behind it.
    const hidden = () => root?.querySelector<HTMLElement>('.frame > .foot')?.offsetHeight ?? 0
    const observer = new IntersectionObserver(async ([entry]) => {
      if (!entry!.isIntersecting) return
      observer.disconnect()
      await act()
      acted.value++
    }, { root, rootMargin: early ? '0px 0px 150%' : `0px 0px -${hidden()}px` })
    observer.observe(target)
    onCleanup(() => observer.disconnect())
  }, { flush: 'post' })
}

/** Draws the widgets of a page's body a part of the screen at a time. `rest` is the element that holds the place of the others. */
export function useLazyLoadList(page: () => DecoratedPage, rest: Readonly<ShallowRef<HTMLElement | null>>) {
  const screenHeight = realPx2rpx(window.innerHeight)
  /** Only what is seen loads with the page; what follows comes when the buyer begins to scroll, or has looked at it for a while. */
  const ahead = ref(false)
  const lookAhead = () => ahead.value = true
  const openPage = useOpenPage()
  useEventListener(() => openPage.scroller, 'scroll', lookAhead, { passive: true, once: true })
  useTimeoutFn(lookAhead, 3000)

  const showingList = computed(() => page().body.slice(0, page().shown))
  const waiting = computed(() => page().body.slice(page().shown))
  const unfinished = computed(() => showingList.value.find(({ _comIndex_ }) => page().pageInfo[_comIndex_]?.isLoadAll === false))

  const showMore = (screens: number) => page().shown = getComponentsLength(page().body, screens * screenHeight, page().shown)

  watchEffect(() => page().shown || showMore(0.6))
  whenSeen(rest, ahead, () => unfinished.value ? page().loadWidget(unfinished.value, 'next') : showMore(ahead.value ? 0.5 : 0.1))

  return {
    showingList,
    loadedAll: computed(() => !waiting.value.length && !unfinished.value),
    restHeight: computed(() => rpx(waiting.value.reduce((sum, widget) => sum + heightOf(widget), 0))),
  }
}
