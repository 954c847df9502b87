import type { Length, Widget } from '@/api/decoration'
import { computed, inject } from 'vue'
import { rpx as toLength } from '@/platform/screen'
import { dispatchWidgetEvent } from './dispatchWidgetEvent'
import { widgetEventKey } from './widgetEvents'

const rpx = (length: Length = 0) => toLength(Number(length) || 0)

/** What every widget can do with the item that it draws. */
export function useWidget(props: { componentData: Widget }) {
  const report = inject(widgetEventKey, dispatchWidgetEvent)
  return {
    /** For inline styles: a length of the decoration. */
    rpx,
    /** The space around the widget and its corners, as an inline style. */
    box: computed(() => {
      const { margintop, marginleft, marginbottom, radius } = props.componentData.style
      return {
        margin: [margintop, marginleft, marginbottom].map(rpx).join(' '),
        borderRadius: rpx(Number(radius ?? -1) < 0 ? 24 : radius),
      }
    }),
    /** The corners of a widget that rounds the upper and the lower ones apart. */
    corners: computed(() => {
      const { topradius, bottomradius } = props.componentData.style
      return [topradius, topradius, bottomradius, bottomradius].map(rpx).join(' ')
    }),
    /** Reports a tap. An action of another widget is named in full: "chainShop/toList". */
    emit(action: string, data?: unknown) {
      report({ target: action.includes('/') ? action : `${props.componentData.id}/${action}`, data })
    },
  }
}
