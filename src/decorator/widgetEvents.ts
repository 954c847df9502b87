import type { InjectionKey } from 'vue'
import type { DecoratedPage } from './decoratedPage'
import type { widgetEventHandlers } from './widgetEventHandlers'

type Handlers = typeof widgetEventHandlers

/** What only the page of the widget can do: it listens to `@custom-event` of its PageBox. */
interface PageEvents {
  'flowmain/clickItem': undefined
  'merchantInfo/onShare': undefined
  'search/onChange': { value: string }
  /** 1 sales, 2 the price, 3 the newest. */
  'search/clickCol': { idx: number, increase: boolean }
  /** 1 for a list, 0 for a waterfall. */
  'search/clickRedraw': { status: number }
}

/** What is told of a tap, by target: widget and action. */
type Told = PageEvents & { [Target in keyof Handlers]: Parameters<Handlers[Target]>[0] }
export type WidgetTarget = keyof Told
/** Some taps say it all. */
export type Telling<Target extends WidgetTarget> = undefined extends Told[Target] ? [] : [data: Told[Target]]

/** What a buyer did with a widget. */
export type WidgetEvent<Target extends WidgetTarget = WidgetTarget> = { [Name in Target]: { target: Name, data: Telling<Name>[0] } }[Target]
export type Reactions = { [Target in WidgetTarget]?: (data: Telling<Target>[0], page?: DecoratedPage) => unknown }

/** Where the widgets of a page report what buyers do with them. */
export const widgetEventKey: InjectionKey<<Target extends WidgetTarget>(event: WidgetEvent<Target>, page?: DecoratedPage) => unknown> = Symbol('widget events')
