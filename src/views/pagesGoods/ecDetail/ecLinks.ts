import type { LocationQuery } from 'vue-router'
import { readScene } from '@/common/link'
import { text } from '@/common/read'

/** What a shared link or a printed code says: which goods, who shared it, and whether that was a registered sharer. */
export function readEntry({ scene, ...query }: LocationQuery) {
  const { goods_id, is_sa, iid, inviter_id = iid } = scene ? readScene(String(scene)) : query
  return { goodsId: text(goods_id), inviterId: text(inviter_id), isSharaLink: Boolean(is_sa) }
}

/** The goods' link with the buyer as the one who shares it. */
export function ownLink(link: string, memberId: string, isShareAgent: boolean) {
  const add = (link: string, pair: string) => `${link.replace(/&$/, '')}&${pair}`
  if (!link) return ''
  const withInviter = link.includes('inviter_id') ? link : add(link, `inviter_id=${memberId}`)
  return isShareAgent ? add(withInviter, 'is_sa=1') : withInviter
}
