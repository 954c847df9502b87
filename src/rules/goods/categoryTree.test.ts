/*
 * Checks the path from the top category down to the one whose goods are shown, for complete,
 * partial and outdated choices.
 */
import type { Category } from './categoryTree'
import { expect, it } from 'vitest'
import { categoryPath } from './categoryTree'

const category = (id: string, ...children: Category[]): Category => ({ id, name: id, thumb: '', advimg: '', advurl: '', children })
/**
 * The branches differ in depth, so a path can end before `depth` does: [0, 1] with depth 2 stops
 * at "black", which has no children.
 */
const tree = [
  category('tea', category('green', category('longjing'), category('biluochun')), category('black')),
  category('cups'),
]

it.each([
  ['the first of all', [], 2, 'tea green longjing'],
  ['only levels that the menus show', [], 1, 'tea green'],
  ['only the top level', [1], 0, 'cups'],
  ['a top category without children', [1], 2, 'cups'],
  ['a second one without children', [0, 1], 2, 'tea black'],
  ['one of the third level', [0, 0, 1], 2, 'tea green biluochun'],
  ['a place that the tree no longer has', [2], 2, ''],
])('finds %s', (_, chosen, depth, ids) => {
  // An empty path joins to '', which is what a place outside the tree must give.
  expect(categoryPath(tree, chosen, depth).map(({ id }) => id).join(' ')).toBe(ids)
})
