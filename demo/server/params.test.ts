/*
 * Sends a nested record through the app's own encodeParams and reads it back with the server's
 * readers, which holds both sides to one way of naming nested values.
 */
import { expect, it } from 'vitest'
import { encodeParams } from '@/api/http/url'
import { inside, listOf, recordsOf } from './params'

it('what the app nests arrives as it was', () => {
  // The content carries "&", "=" and "[c]" inside a text, which would split or rename fields if
  // they weren't escaped. Numbers come back as texts: 7 as '7'.
  const sent = { id: ['3', '5'], ids: '3,5', form: { form_id: 7, content: '[{"a":"1&b[c]=2"}]' }, goods: [{ id: 1, spec: { size: 'L' } }, { id: 2 }] }
  const params = Object.fromEntries(new URLSearchParams(encodeParams(sent)))

  expect(listOf(params, 'id')).toEqual(['3', '5'])
  expect(listOf(params, 'ids')).toEqual(['3', '5'])
  expect(inside(params, 'form')).toEqual({ form_id: '7', content: '[{"a":"1&b[c]=2"}]' })
  const [first, second] = recordsOf(params, 'goods')
  expect(inside(first!, 'spec')).toEqual({ size: 'L' })
  expect(second).toEqual({ id: '2' })
})
