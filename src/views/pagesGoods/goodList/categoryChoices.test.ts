/*
 * Checks what the drawer offers at each level a shop can have, on a tree that is three levels deep
 * in one branch and flat in another.
 */
import type { Category } from '@/rules/goods/categoryTree'
import { expect, it } from 'vitest'
import { categoryChoices } from './categoryChoices'

const category = (id: string, ...children: Category[]): Category => ({ id, name: `类${id}`, thumb: '', advimg: '', advurl: '', children })
/**
 * Categories 12 and 2 have no children, so neither may become a title or a heading; at level 2
 * only 11 with 111 is left.
 */
const tree = [category('1', category('11', category('111')), category('12')), category('2')]

it.each([
  ['0', [{ heading: undefined, choices: { 全部分类: ['1', '2'] } }]],
  ['1', [{ heading: undefined, choices: { 类1: ['11', '12'] } }]],
  ['2', [{ heading: '· 类1 ·', choices: { 类11: ['111'] } }]],
])('offers the categories of level %s, and no empty blocks', (level, blocks) => {
  expect(categoryChoices(tree, level).map(({ heading, rows }) =>
    ({ heading, choices: Object.fromEntries(rows.map(({ title, items }) => [title, items.map(({ id }) => id)])) }))).toEqual(blocks)
})
