import { getStorage } from '@/platform/expiringStorage'
import { localStorage, sessionStorage } from '@/platform/storage'
import { config } from '@/settings'
import { above } from './above'

/** The server's number for the phone app. */
export const CLIENT_TYPE = '30'

/** Who brought the buyer here. The last id that was found goes on being sent when its source is cleared. */
const attribution: Record<string, { sources: () => (string | null)[], last?: string }> = {
  'inviter-id': {
    sources: () => [above.inviterId(), sessionStorage.getItem('inviter-id'), getStorage(config.shop_id, 'inviter-id', '', true)],
  },
  'inviter-rid': { sources: () => [sessionStorage.getItem('inviter-rid')] },
  'inviter-fcid': { sources: () => [sessionStorage.getItem('inviter-fcid')] },
  'ce-id': { sources: () => [sessionStorage.getItem('ce-id')] },
  'ce-inviter-id': { sources: () => [sessionStorage.getItem('ce-inviter-id')] },
}

function attributionHeaders() {
  const headers: Record<string, string> = {}
  for (const [name, entry] of Object.entries(attribution)) {
    entry.last = entry.sources().find(Boolean) || entry.last
    if (entry.last) headers[name] = String(entry.last)
  }
  // A channel's inviter takes the place of any other.
  if (headers['ce-inviter-id']) headers['inviter-id'] = '0'
  return headers
}

/** The chosen store of a chain; what is no store's number is forgotten. */
export function chosenStore() {
  const id = localStorage.getItem('sub_shop_id')
  if (Number(id)) return id!
  if (id !== null) localStorage.removeItem('sub_shop_id')
  return ''
}

/** Says which shop, session, store and client a request is for. */
export function requestHeaders(): Record<string, string> {
  const store = chosenStore()
  return {
    'shop-id': String(config.shop_id || ''),
    'session-id': localStorage.getItem('session-id') ?? '',
    'client-type': CLIENT_TYPE,
    ...(store && { 'sub-shop-id': store }),
  }
}

export const callHeaders = () => ({ ...attributionHeaders(), ...requestHeaders() })
