import type { Telling, WidgetTarget } from './widgetEvents'
import type { Length, Widget } from '@/api/records/decoration'
import { computed, inject } from 'vue'
import { rpx as toLength } from '@/platform/screen'
import { dispatchWidgetEvent } from './dispatchWidgetEvent'
import { widgetEventKey } from './widgetEvents'

const rpx = (length: Length = 0) => toLength(Number(length) || 0)
const lengths = (...all: (Length | undefined)[]) => all.map(rpx).join(' ')

/** What every widget can do with the item that it draws. */
export function useWidget<Params, Style, Entry>(props: { componentData: Widget<Params, Style, Entry> }) {
  const report = inject(widgetEventKey, dispatchWidgetEvent)
  const style = computed(() => props.componentData.style)
  return {
    params: computed(() => props.componentData.params),
    style,
    data: computed(() => props.componentData.data),
    /** For inline styles: a length of the decoration. */
    rpx,
    /** The space around the widget and its corners, as an inline style. */
    box: computed(() => {
      const { margintop, marginleft, marginbottom, radius } = style.value
      return {
        margin: lengths(margintop, marginleft, marginbottom),
        borderRadius: rpx(Number(radius ?? -1) < 0 ? 24 : radius),
      }
    }),
    /** The corners of a widget that rounds the upper and the lower ones apart. */
    corners: computed(() => {
      const { topradius, bottomradius } = style.value
      return lengths(topradius, topradius, bottomradius, bottomradius)
    }),
    /** The space within a widget that has no margins. */
    padding: computed(() => lengths(style.value.paddingtop, style.value.paddingleft, style.value.paddingbottom)),
    /** Reports a tap; what follows stands in `widgetEventHandlers`, or is the page's own matter. */
    emit<Target extends WidgetTarget>(target: Target, ...[data]: Telling<Target>) {
      report({ target, data })
    },
  }
}
