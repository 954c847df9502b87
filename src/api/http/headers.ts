import type { RunKey } from '@/platform/storage'
import { inThisRun, onPhone } from '@/platform/storage'
import { config } from '@/settings'

/** The server's number for the phone app. */
export const CLIENT_TYPE = '30'

/** Who brought the buyer here, by the names that the server and this run's storage share. */
const attribution = new Map<RunKey, string>([['inviter-id', '-1'], ['inviter-rid', ''], ['inviter-fcid', ''], ['ce-id', ''], ['ce-inviter-id', '']])

function attributionHeaders() {
  // An id that is cleared later goes on being sent.
  for (const [name, id] of attribution) attribution.set(name, inThisRun.read(name) || id)
  const ids = new Map(attribution)
  // A channel's inviter takes the place of any other.
  if (ids.get('ce-inviter-id')) ids.set('inviter-id', '0')
  // Links may bring anything; a header takes plain letters only.
  return Object.fromEntries(Array.from(ids).flatMap(([name, id]) => id ? [[name, encodeURIComponent(id)]] : []))
}

/** The chosen store of a chain; what is no store's number is forgotten. */
export function chosenStore() {
  const id = onPhone.read('sub_shop_id')
  if (Number(id)) return id!
  if (id !== null) onPhone.remove('sub_shop_id')
  return ''
}

/** Says which shop, session, store and client a request is for. */
export function requestHeaders(): Record<string, string> {
  const store = chosenStore()
  return {
    'shop-id': String(config.shop_id || ''),
    'session-id': onPhone.read('session-id') ?? '',
    'client-type': CLIENT_TYPE,
    ...(store && { 'sub-shop-id': store }),
  }
}

export const callHeaders = () => ({ ...attributionHeaders(), ...requestHeaders() })
