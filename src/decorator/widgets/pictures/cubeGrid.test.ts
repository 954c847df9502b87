/*
 * Checks the columns, rows and cell areas that cubeGrid works out for built-in and custom layouts.
 * An area reads row start / column start / row end / column end, and its ends are grid lines one
 * past the last cell covered.
 */
import type { PlacedPicture } from './cubeGrid'
import { expect, it } from 'vitest'
import { cubeGrid } from './cubeGrid'

const picture = (startP: string, endP = startP): PlacedPicture => ({ imgurl: 'a.png', startP, endP })
/**
 * Empty entries will do, since built-in layouts place them by index and don't filter out those
 * without a picture.
 */
const three = [{}, {}, {}]

it.each<[string, string, PlacedPicture[], [columns: number, rows: number, areas: string[]]]>([
  ['a large one on the left', 'left1_right2', three, [2, 2, ['1 / 1 / 3 / 2', '1 / 2 / 2 / 3', '2 / 2 / 3 / 3']]],
  ['one that is still missing', 'left1_right3', three, [4, 2, ['1 / 1 / 3 / 3', '1 / 3 / 2 / 5', '2 / 3 / 3 / 4']]],
  ['one more than stand side by side', 'cell_two', three, [2, 2, ['1 / 1 / 2 / 2', '1 / 2 / 2 / 3', '2 / 1 / 3 / 2']]],
  ['one in the middle of an empty grid', 'custom', [picture('2,2', '3,3')], [2, 2, ['1 / 1 / 3 / 3']]],
  ['an empty first row and last column', 'custom', [{ startP: '1,1', endP: '4,1' }, picture('1,2', '2,4'), picture('3,3')], [3, 3, ['1 / 1 / 4 / 3', '2 / 3 / 3 / 4']]],
])('lays out %s', (_, cubestyle, entries, [columns, rows, areas]) => {
  const grid = cubeGrid(cubestyle, entries)
  expect(grid).toMatchObject({ columns, rows, cells: areas.map(area => ({ area })) })
  expect(grid.cells).toHaveLength(areas.length)
})
