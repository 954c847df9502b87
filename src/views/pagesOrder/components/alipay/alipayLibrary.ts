import { alipaySettings } from '@/alipaySettings'
import { isAlipay } from '@/platform/system'

interface AlipayBridge {
  call: (request: string) => void
}
interface AlipayLibrary {
  tradePay: (trade: { tradeNO: string }, done: (result: { resultCode: string | number }) => void) => void
}

declare global {
  interface Window {
    /** Alipay's library for pages in its browser. */
    ap?: AlipayLibrary
    /** Alipay's browser puts it into its pages, a little after they open. */
    AlipayJSBridge?: AlipayBridge
  }
}

function closeWebview() {
  const close = () => window.AlipayJSBridge?.call('closeWebview')
  if (window.AlipayJSBridge) close()
  else document.addEventListener('AlipayJSBridgeReady', close, { once: true })
}

/** What Alipay's browser can do; nothing in another one, or when the library isn't the one that the digest names. */
export async function loadAlipay() {
  const { library, libraryDigest } = alipaySettings
  if (!isAlipay() || !library || !libraryDigest) return null
  const script = Object.assign(document.createElement('script'), { src: library, integrity: libraryDigest, crossOrigin: 'anonymous' })
  if (!window.ap) {
    await new Promise(resolve => {
      script.onload = script.onerror = resolve
      document.head.append(script)
    })
  }
  return window.ap ? { tradePay: window.ap.tradePay, closeWebview } : null
}
