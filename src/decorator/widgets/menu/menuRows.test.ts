/*
 * Checks how many entries land in each row or page. With 4 columns and 2 rows, 11 entries exceed 8
 * and split into 6 and 5, while 6 fit and fill 4 first.
 */
import type { MenuGrid } from './menuRows'
import { expect, it } from 'vitest'
import { menuRows } from './menuRows'

it.each<[string, number, MenuGrid, number[]]>([
  ['pages', 10, { rownum: '4', pagenum: '2', scrollstyle: 1 }, [8, 2]],
  ['a strip of two equal rows', 11, { rownum: 4, pagenum: 2, scrollstyle: '0' }, [6, 5]],
  ['a strip that fills its first row first', 6, { rownum: 4, pagenum: 2, scrollstyle: 0 }, [4, 2]],
  ['a strip of one row', 12, { rownum: 5, pagenum: 1, scrollstyle: 0 }, [12]],
])('makes %s', (_, count, style, lengths) => {
  expect(menuRows(Array.from({ length: count }), style).map(row => row.length)).toEqual(lengths)
})
