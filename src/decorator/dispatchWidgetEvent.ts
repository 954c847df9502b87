import type { DecoratedPage } from './decoratedPage'
import type { WidgetEvent } from './widgetEvents'
import { currentRoute } from '@/runtime/pages'
import { toast } from '@/runtime/toast'

let handlers: Promise<typeof import('./widgetEventHandlers')> | undefined

/** One promise for all, so that quick taps are answered in their order. */
export function loadHandlers() {
  return handlers ??= import('./widgetEventHandlers').catch(cause => {
    handlers = undefined
    throw cause
  })
}

/** Does what follows a tap on any page; the page itself may do more. */
export async function dispatchWidgetEvent({ target, data }: WidgetEvent, page?: DecoratedPage) {
  if (currentRoute()?.query.previewId) return toast('预览模式')
  const { widgetEventHandlers } = await loadHandlers()
  await widgetEventHandlers[target]?.(data as never, page)
}
