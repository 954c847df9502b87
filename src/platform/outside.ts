/** Leaves the app for a web page or a telephone number; other addresses are never opened. */
export function openOutside(address: string): boolean {
  if (address.startsWith('tel:')) {
    location.href = address
    return true
  }
  const opened = /^https?:/i.test(address) && window.open(address)
  if (opened) opened.opener = null
  return Boolean(opened)
}
