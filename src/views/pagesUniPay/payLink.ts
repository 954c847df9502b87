import type { RouteTarget } from '@/common/route'
import { decodeString } from '@/common/link'

/** What the link of a payment code says. A printed one has it all in its scene: the code, who invites, whose code it is. */
export function payLink({ scene = '', code, sub_shop_id }: NonNullable<RouteTarget['query']>) {
  const [printed = '', inviter_id = '', owner = ''] = decodeString(scene).split(':')
  const isSet = (id?: string) => Number(id ?? 0) !== 0
  return { code: code || printed, inviter_id, store: [sub_shop_id, owner].find(isSet) ?? '' }
}
