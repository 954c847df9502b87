import type { DecoratedPage } from './decoratedPage'
import type { Flag, Length, Widget } from '@/api/records/decoration'
import { shallowReactive } from 'vue'
import { same } from '@/common/value'

interface AdvsSettings {
  /** "0" keeps it back. */
  is_open?: Flag
  /** "default" fills the screen, others are cards. */
  style?: string
  /** Seconds until it goes by itself. */
  shudown_time?: Length
  /** The buyer may close it earlier. */
  close_manually?: Flag
  bg_color?: string
  opacity?: Length
}
export interface Advert {
  imgurl?: string
  target_url?: string
  wxappid?: string
}

/** A page's pop-up advert. */
export type AdvsWidget = Widget<AdvsSettings, object, Advert>

/** Each comes up once in a run of the app. */
const closed = shallowReactive(new Set<string>())

export const hideAdvs = ({ _comIndex_ }: Widget) => closed.add(_comIndex_)

export function isAdvsOpen({ _comIndex_, params, data }: AdvsWidget) {
  return data.length > 0 && !same(params.is_open, 0) && !closed.has(_comIndex_)
}

/** The page shows its advert. */
export const advShow = ({ fixed }: DecoratedPage) => fixed.some(widget => widget.id === 'advs' && isAdvsOpen(widget))
