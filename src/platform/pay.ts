/** What a payment service reports; without a `code` its message tells. */
export interface PayReport {
  code?: number
  errMsg?: string
}

declare global {
  interface Window {
    /** The payment of the phone package around the app. A browser has none. */
    requestPayment?: (request: { provider: string, orderInfo: unknown }) => Promise<PayReport>
  }
}

/** Hands the server's pay data to WeChat or Alipay; null when the phone has no such payment, or the buyer gave up. */
export async function requestPayment(provider: string, orderInfo: unknown): Promise<PayReport | null> {
  try {
    return await window.requestPayment?.({ provider: provider === 'wechat' ? 'wxpay' : provider, orderInfo }) ?? null
  }
  catch {
    return null
  }
}
