import type { Length, Widget } from '@/api/records/decoration'
import { computed } from 'vue'
import { rpx as toLength } from '@/platform/screen'
import { useReport } from './useReport'

const rpx = (length: Length = 0) => toLength(Number(length) || 0)
const lengths = (...all: (Length | undefined)[]) => all.map(rpx).join(' ')

/** What every widget can do with the item that it draws. */
export function useWidget<Params, Style, Entry>(props: { componentData: Widget<Params, Style, Entry> }) {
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
    emit: useReport(),
  }
}
