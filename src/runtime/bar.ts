import type { PageRecord } from './pageRecord'

/** A page's title bar, as it shows now. */
export interface Bar {
  title: string
  color: string
  background: string
  hidden: boolean
}

export function barOf({ bar = '', barText, barColor = '#fff', ownBar }: Partial<PageRecord>): Bar {
  return { title: bar, color: barText === 'white' ? '#fff' : '#000', background: barColor, hidden: Boolean(ownBar) }
}
