import type { Endpoint } from './endpoint'
import { onPhone } from '@/platform/storage'
import { askOrTake } from './early'

/** Begins a session and answers with its `session_id`. */
export const sessionEndpoint: Endpoint = { method: 'get', api: '/index/session-id' }

let fetching: Promise<boolean> | undefined

async function fetchSession() {
  const answer = await askOrTake(sessionEndpoint, {})
  if (answer.session_id) onPhone.write('session-id', answer.session_id)
  return Boolean(answer.session_id)
}

/** True once there is a session; a new one is asked for when there is none. */
export function getSessionId(): Promise<boolean> {
  if (onPhone.read('session-id')) return Promise.resolve(true)
  return fetching ??= fetchSession().finally(() => fetching = undefined)
}

/** Ends the session on this phone; the next call begins another. */
export function dropSession() {
  onPhone.write('memberId', '')
  onPhone.write('session-id', '')
}
