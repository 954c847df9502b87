import type { DecoratedPage } from './decoratedPage'
import type { Advert, AdvsSettings, Widget } from '@/api/records/decoration'
import { shallowReactive } from 'vue'
import { same } from '@/common/value'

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
