/*
 * Keeps a set of goods ids for each member and lets requests add to it or take from it.
 */
import type { Call } from '../server/call'
import { goodApi } from '@/api/goodApi'
import { memberApi } from '@/api/memberApi'
import { perMember } from '../members/members'
import { serve, serveMember } from '../server/serve'

export const favouritesOf = perMember('favourites', () => new Set<string>())

/**
 * Without a member the answer is false, so guests can be asked about too.
 */
export const isFavourite = ({ member }: Call, id: string) => Boolean(member && favouritesOf(member).has(id))

serveMember(goodApi.changeFavor, ({ goods_id = '', is_add }, { member }) => {
  // Adding twice or deleting what isn't there changes nothing, so a repeated request does no harm.
  if (is_add === '1') favouritesOf(member).add(goods_id)
  else favouritesOf(member).delete(goods_id)
  return {}
})

/** The shop only counts them. */
serve(memberApi.shareGoods, () => ({}))
