import type { InjectionKey } from 'vue'
import type { DecoratedPage } from './decoratedPage'

/** What a buyer did with a widget. */
export interface WidgetEvent {
  /** Widget and action: "banner/clickImg". */
  target: string
  data?: unknown
}

/** Where the widgets of a page report what buyers do with them. */
export const widgetEventKey: InjectionKey<(event: WidgetEvent, page?: DecoratedPage) => unknown> = Symbol('widget events')
