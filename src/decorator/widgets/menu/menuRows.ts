import type { Length } from '@/api/records/decoration'
import { arrGroup } from '@/common/list'
import { same } from '@/common/value'

export interface MenuGrid {
  /** Entries side by side. */
  rownum?: Length
  /** Rows one above the other. */
  pagenum?: Length
  /** 0: the rows scroll sideways as one. Others: pages. */
  scrollstyle?: Length
}

export const isStrip = ({ scrollstyle }: MenuGrid) => same(scrollstyle, 0)

/** The two rows of a strip, or the pages of a menu. */
export function menuRows<Entry>(entries: Entry[], style: MenuGrid): Entry[][] {
  const columns = Number(style.rownum) || 4
  const rows = Number(style.pagenum) || 1
  if (!isStrip(style)) return arrGroup(entries, columns * rows)
  if (rows === 1) return [entries]
  const first = entries.length > columns * rows ? Math.ceil(entries.length / 2) : columns
  return [entries.slice(0, first), entries.slice(first)]
}
