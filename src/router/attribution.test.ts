/*
 * Runs captureAttribution on the queries of entry links and compares what this run's storage then
 * holds under the keys that each row names.
 */
import type { RunKey } from '@/platform/storage'
import { expect, it } from 'vitest'
import { inThisRun } from '@/platform/storage'
import { captureAttribution } from './attribution'

it.each<[string, Record<string, string>, Partial<Record<RunKey, string | null>>]>([
  ['an entry link', { inviter_id: '12', ird: '5', fcid: '6', ced: '8', cem: '7' }, { 'inviter-id': '12', 'inviter-rid': '5', 'inviter-fcid': '6', 'ce-id': '8', 'ce-inviter-id': '7' }],
  ['a link without ids', { inviter_id: '0', ird: '' }, { 'inviter-id': 'earlier', 'inviter-rid': null }],
  ['the scene of a code', { scene: 'iid%3D9%26ird%3D3' }, { 'inviter-id': '9', 'inviter-rid': '3' }],
  ['a scene that is none', { scene: '%E4%B8' }, { 'inviter-id': 'earlier' }],
])('%s', (_, query, ids) => {
  const keys = Object.keys(ids) as RunKey[]
  // Rows share one storage, so a null can only mean that this link wrote nothing.
  keys.forEach(key => inThisRun.remove(key))
  // Written after the clearing: "earlier" must outlast an id of 0 and a scene that can't be
  // decoded.
  inThisRun.write('inviter-id', 'earlier')
  captureAttribution(query)
  expect(Object.fromEntries(keys.map(key => [key, inThisRun.read(key)]))).toEqual(ids)
})
