import type { DecoratedPage } from './decoratedPage'
import type { Reactions, WidgetEvent, WidgetTarget } from './widgetEvents'
import { once } from '@/common/timing'
import { currentRoute } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { links } from './reactions/links'

/** Most taps only lead on; that works before the rest is there. */
const firstReactions: Reactions = links

export const loadHandlers = once(async (): Promise<Reactions> => (await import('./widgetEventHandlers')).widgetEventHandlers)

/** Does what follows a tap on any page; the page itself may do more. */
export async function dispatchWidgetEvent<Target extends WidgetTarget>({ target, data }: WidgetEvent<Target>, page?: DecoratedPage) {
  if (currentRoute()?.query.previewId) return toast('预览模式')
  const reaction = firstReactions[target] ?? (await loadHandlers())[target]
  await reaction?.(data, page)
}
