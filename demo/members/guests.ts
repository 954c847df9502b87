import type { Call } from '../server/call'
import type { Session } from '../server/sessions'
import type { MallMember } from './members'
import { kept } from '../server/state'
import { addMember } from './members'

const guests = kept('guests', () => new WeakMap<Session, MallMember>())

/** Guests can pay at the counter too: the mall keeps their orders, as those of someone whom it doesn't know. */
export function payerOf({ session, member = guests.get(session) }: Pick<Call, 'session' | 'member'>) {
  if (member) return member
  const guest = addMember({ nickname: '游客' })
  guests.set(session, guest)
  return guest
}
