import type { IncomingMessage } from 'node:http'
import type { MallMember } from '../members/members'
import type { Shop } from '../shop/shop'
import type { Session } from './sessions'
import { members } from '../members/members'
import { shopFor } from '../shop/shop'
import { sessionOf } from './sessions'

/** Who asks, and in which shop. */
export interface Call {
  session: Session
  /** The member who is logged in. */
  member?: MallMember
  shop: Shop
  /** The chosen store of a chain. */
  storeId: string
  /** What an upload brought. */
  file?: File
}

export type MemberCall = Call & { member: MallMember }

export function readCall({ headers }: IncomingMessage, file?: File): Call {
  const header = (name: string) => String(headers[name] ?? '')
  const session = sessionOf(header('session-id'))
  return {
    session,
    member: members.get(session.memberId),
    shop: shopFor(`http://${header('host')}`, header('demo-shop')),
    storeId: header('sub-shop-id'),
    file,
  }
}
