import { randomUUID } from 'node:crypto'
import { sessionEndpoint } from '@/api/http/session'
import { serveAt } from './serve'
import { kept } from './state'

export interface Session {
  id: string
  /** Empty for a guest. */
  memberId: string
  /** The text of the picture code that was drawn last. */
  pictureCode?: string
  sms?: { mobile: string, code: string, until: number }
  /** The phone that this buyer has shown to be theirs. */
  provenMobile?: string
}

const sessions = kept('sessions', () => new Map<string, Session>())

/** The session of this id. A phone may bring one from before the mall was started: it goes on as a guest. */
export function sessionOf(id: string): Session {
  const session = sessions.get(id) ?? { id, memberId: '' }
  if (id) sessions.set(id, session)
  return session
}

export const newSession = (memberId = '') => Object.assign(sessionOf(randomUUID()), { memberId })

serveAt(sessionEndpoint, () => ({ session_id: newSession().id }))
