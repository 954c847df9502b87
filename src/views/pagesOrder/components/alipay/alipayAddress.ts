const OWN_HOST = /(?:^|\.)alipay\.com$/

/** Where a payment goes on: in the app of Alipay, or on its web pages. Any other address is refused. */
export function alipayAddress(address: string): 'app' | 'web' | null {
  const url = URL.canParse(address) ? new URL(address) : null
  if (url?.protocol === 'alipays:') return 'app'
  return url?.protocol === 'https:' && OWN_HOST.test(url.hostname) ? 'web' : null
}
