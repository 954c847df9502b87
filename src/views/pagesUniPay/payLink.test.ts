/*
 * Runs payLink over a table of queries and compares the whole result each time, from a
 * twice-encoded scene to an empty query; '100%' shows that a scene which can't be decoded is taken
 * as it stands.
 */
import { expect, it } from 'vitest'
import { payLink } from './payLink'

it.each([
  [{ scene: encodeURIComponent(encodeURIComponent('abc:12:0')) }, { code: 'abc', inviter_id: '12', store: '' }],
  [{ scene: 'abc' }, { code: 'abc', inviter_id: '', store: '' }],
  [{ scene: 'abc:12:5', sub_shop_id: '7' }, { code: 'abc', inviter_id: '12', store: '7' }],
  [{ scene: 'abc:0:5', code: 'xyz', sub_shop_id: '0' }, { code: 'xyz', inviter_id: '0', store: '5' }],
  [{ scene: '100%' }, { code: '100%', inviter_id: '', store: '' }],
  [{}, { code: '', inviter_id: '', store: '' }],
])('%o', (query, said) => expect(payLink(query)).toEqual(said))
