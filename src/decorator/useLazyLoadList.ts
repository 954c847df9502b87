import type { ShallowRef } from 'vue'
import type { DecoratedPage } from './decoratedPage'
import { computed, ref, watch, watchEffect } from 'vue'
import { realPx2rpx, rpx } from '@/platform/screen'
import { useOpenPage } from '@/runtime/pages'
import { getComponentsLength, heightOf } from './heights'

/** Acts each time the element comes near the screen, and again while it stays there. */
function whenNear(element: Readonly<ShallowRef<HTMLElement | null>>, act: () => unknown) {
  const page = useOpenPage()
  const acted = ref(0)
  watch([element, () => page.scroller, acted], ([target, root], _, onCleanup) => {
    if (!target) return
    const observer = new IntersectionObserver(async ([entry]) => {
      if (!entry!.isIntersecting) return
      observer.disconnect()
      await act()
      acted.value++
    }, { root, rootMargin: '0px 0px 50%' })
    observer.observe(target)
    onCleanup(() => observer.disconnect())
  }, { flush: 'post' })
}

/** Draws the widgets of a page's body a part of the screen at a time. `rest` is the element that holds the place of the others. */
export function useLazyLoadList(page: () => DecoratedPage, rest: Readonly<ShallowRef<HTMLElement | null>>) {
  const screenHeight = realPx2rpx(window.innerHeight)
  const showingList = computed(() => page().body.slice(0, page().shown))
  const waiting = computed(() => page().body.slice(page().shown))
  const unfinished = computed(() => showingList.value.find(({ _comIndex_ }) => page().pageInfo[_comIndex_]?.isLoadAll === false))

  const showMore = (height: number) => page().shown = getComponentsLength(page().body, height, page().shown)

  watchEffect(() => page().shown || showMore(1.1 * screenHeight))
  whenNear(rest, () => unfinished.value ? page().loadWidget(unfinished.value, 'next') : showMore(0.5 * screenHeight))

  return {
    showingList,
    loadedAll: computed(() => !waiting.value.length && !unfinished.value),
    restHeight: computed(() => rpx(waiting.value.reduce((sum, widget) => sum + heightOf(widget), 0))),
  }
}
