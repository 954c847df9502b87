/*
 * Checks that names are cut by visible character, so an emoji joined from several code points is
 * never split.
 */
import { expect, it } from 'vitest'
import { getCategoryName, limitLength } from './categoryName'

// In "T恤 T恤 T恤 T恤" the first seven characters take 9 of the 10 places; the next needs two, so it
// and the rest go.
it.each([
  ['时令水果', '时令水果', '时令水果'],
  ['进口时令水果', '进口时令水\n果', '进口时令水'],
  ['Strawberries', 'Straw\nberries', 'Strawberri'],
  ['T恤 T恤 T恤 T恤', 'T恤 T恤\n T恤 T恤', 'T恤 T恤 T'],
  ['👨‍👩‍👧一家人用的', '👨‍👩‍👧一家人用\n的', '👨‍👩‍👧一家人用'],
])('shortens %s', (name, broken, limited) => {
  expect(getCategoryName(name)).toBe(broken)
  expect(limitLength(name)).toBe(limited)
})
