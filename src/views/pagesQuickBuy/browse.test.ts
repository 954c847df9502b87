/*
 * Uses a small tree of categories to check what a layout shows for a choice, and where a pull
 * leads next. Names equal ids, so the expected lists read as words.
 */
import type { Choice } from './browse'
import type { Category } from '@/rules/goods/categoryTree'
import { expect, it } from 'vitest'
import { browse, nextChoice } from './browse'
import { layoutOf } from './layouts'

const category = (id: string, ...children: Category[]): Category => ({ id, name: id, thumb: '', advimg: '', advurl: '', children })
/**
 * Branches end at different depths: "black" has no third level, and "cups" has nothing below the
 * top.
 */
const tree = [
  category('tea', category('green', category('longjing'), category('biluochun')), category('black')),
  category('cups'),
]

// Layout 5 shows all children of "green" as sections, while "black" has none and stands for
// itself. Layout 6 shows only the chosen label.
it.each<[page_type: string, chosen: Choice, side: string, shown: string]>([
  ['1', [0, 0, 0], 'tea cups', 'green black'],
  ['2', [1, 0, 0], '', 'cups'],
  ['5', [0, 0, 0], 'green black', 'longjing biluochun'],
  ['5', [0, 1, 0], 'green black', 'black'],
  ['6', [0, 0, 1], 'green black', 'biluochun'],
  ['6', [1, 0, 0], '', 'cups'],
])('layout %s shows the goods below %j', (page_type, chosen, side, shown) => {
  const layout = layoutOf(page_type)
  const seen = browse(tree, chosen, layout)
  const ids = (categories: Category[]) => categories.map(({ id }) => id).join(' ')
  // browse fills `side` even for a layout without a column, so it's compared only where there is
  // one.
  expect([layout.side ? ids(seen.side) : '', ids(seen.shown)]).toEqual([side, shown])
})

it.each([
  ['labels, then the column, then the row', 3, ['000', '001', '010', '100']],
  ['the column, then the row', 2, ['000', '010', '100']],
  ['the row alone', 1, ['000', '100']],
])('a pull goes on through %s, and ends', (_, levels, places) => {
  const passed: string[] = []
  // From 001 the labels are used up, so the next step is 010, with the label back at 0. After 100
  // nothing is left and undefined ends the loop.
  for (let chosen: Choice | undefined = [0, 0, 0]; chosen; chosen = nextChoice(tree, chosen, levels)) passed.push(chosen.join(''))
  expect(passed).toEqual(places)
})
