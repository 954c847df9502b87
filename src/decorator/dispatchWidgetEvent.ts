import type { DecoratedPage } from './decoratedPage'
import type { WidgetEvent } from './widgetEvents'

/** Does what follows a tap on any page; the page itself may do more. What that is loads with the first tap. */
export async function dispatchWidgetEvent({ target, data }: WidgetEvent, page?: DecoratedPage) {
  const { widgetEventHandlers } = await import('./widgetEventHandlers')
  await widgetEventHandlers[target]?.(data as never, page)
}
