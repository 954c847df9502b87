import type { Telling, WidgetTarget } from './widgetEvents'
import { inject } from 'vue'
import { dispatchWidgetEvent } from './dispatchWidgetEvent'
import { widgetEventKey } from './widgetEvents'

/** Reports a tap in a widget; what follows stands in `widgetEventHandlers`, or is the page's own matter. */
export function useReport() {
  const report = inject(widgetEventKey, dispatchWidgetEvent)
  return <Target extends WidgetTarget>(target: Target, ...[data]: Telling<Target>) => {
    void report({ target, data })
  }
}
