import type { DecoratedPage } from './decoratedPage'
import type { WidgetEvent } from './widgetEvents'
import { once } from '@/common/timing'
import { currentRoute } from '@/runtime/pages'
import { toast } from '@/runtime/toast'

export const loadHandlers = once(() => import('./widgetEventHandlers'))

/** Does what follows a tap on any page; the page itself may do more. */
export async function dispatchWidgetEvent({ target, data }: WidgetEvent, page?: DecoratedPage) {
  if (currentRoute()?.query.previewId) return toast('预览模式')
  const { widgetEventHandlers } = await loadHandlers()
  await widgetEventHandlers[target]?.(data as never, page)
}
