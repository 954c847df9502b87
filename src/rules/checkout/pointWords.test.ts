/*
 * Tries distanceLabel on both sides of its limits, such as 99 and 100 metres, and pointWord with
 * one list per word.
 */
import { expect, it } from 'vitest'
import { distanceLabel, pointWord } from './pointWords'

it.each([[-1, ''], [0, '<100m'], [99, '<100m'], [100, '0.1km'], [1234, '1.234km'], [100000, '100km'], [100001, '>100km']])('%i metres', (metres, label) => {
  expect(distanceLabel(metres)).toBe(label)
})

it.each([[[0, 9], '自提点'], [[0, 5], '核销点'], [[20, 25], '门店']])('goods of the types %o', (types, word) => {
  expect(pointWord(types)).toBe(word)
})
