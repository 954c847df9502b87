import { localStorage, sessionStorage } from '@/platform/storage'
import { config } from '@/settings'

/** The server's number for the phone app. */
export const CLIENT_TYPE = '30'

/** Who brought the buyer here, by the names that the server and the session storage share. */
const attribution: Record<string, string> = { 'inviter-id': '-1', 'inviter-rid': '', 'inviter-fcid': '', 'ce-id': '', 'ce-inviter-id': '' }

function attributionHeaders() {
  for (const name in attribution) {
    // An id that is cleared later goes on being sent.
    attribution[name] = sessionStorage.getItem(name) || attribution[name]!
  }
  // A channel's inviter takes the place of any other.
  const ids = attribution['ce-inviter-id'] ? { ...attribution, 'inviter-id': '0' } : attribution
  // Links may bring anything; a header takes plain letters only.
  return Object.fromEntries(Object.entries(ids).filter(([, id]) => id).map(([name, id]) => [name, encodeURIComponent(id)]))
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
