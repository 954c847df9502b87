import { onPhone } from './storage'

/** Names this phone to the server. No push service stands behind it: the id only stays the same from run to run. */
export function pushClientId(): string {
  const known = onPhone.read('push-client-id')
  if (known) return known
  const id = Array.from(crypto.getRandomValues(new Uint8Array(16)), byte => byte.toString(16).padStart(2, '0')).join('')
  onPhone.write('push-client-id', id)
  return id
}
