/*
 * Checks that places are grouped by their spoken first letter, and letters without places are left
 * out.
 */
import { expect, it } from 'vitest'
import { byLetter } from './letters'

it('places stand under the letter that one hears', () => {
  // 长沙市 stands last under C because sorting doesn't use the exceptions.
  const groups = byLetter(['重庆市', '长沙市', '六安市', '日照市', '厦门市', '三亚市', '成都市'].map(name => ({ name })))
  expect(groups.map(([letter, places]) => [letter, ...places.map(({ name }) => name)].join(' '))).toEqual([
    'C 成都市 重庆市 长沙市',
    'L 六安市',
    'R 日照市',
    'S 三亚市',
    'X 厦门市',
  ])
})
