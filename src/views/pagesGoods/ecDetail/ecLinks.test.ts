/*
 * Checks both ends of sharing: what is read from an incoming query, and what is added to an
 * outgoing link.
 */
import { expect, it } from 'vitest'
import { ownLink, readEntry } from './ecLinks'

// A scene may still be encoded and calls the sharer iid. An is_sa that is present but empty counts
// as false.
it.each([
  [{ goods_id: '8', inviter_id: '5', is_sa: '1' }, { goodsId: '8', inviterId: '5', isSharaLink: true }],
  [{ scene: 'goods_id%3D8%26iid%3D5' }, { goodsId: '8', inviterId: '5', isSharaLink: false }],
  [{ scene: 'goods_id=8&is_sa=' }, { goodsId: '8', inviterId: '', isSharaLink: false }],
])('%o leads to the goods', (query, entry) => {
  expect(readEntry(query)).toEqual(entry)
})

// An inviter already in the link stays, so 3 isn't replaced by 5.
it.each([
  ['/goods?id=8&', false, '/goods?id=8&inviter_id=5'],
  ['/goods?id=8', true, '/goods?id=8&inviter_id=5&is_sa=1'],
  ['/goods?inviter_id=3&', true, '/goods?inviter_id=3&is_sa=1'],
  ['', true, ''],
])('%s, shared by a sharer: %s', (link, isShareAgent, shared) => {
  expect(ownLink(link, '5', isShareAgent)).toBe(shared)
})
