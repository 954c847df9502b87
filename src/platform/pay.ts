import { isWx } from './system'
import { wapWechatPay } from './weixinPay'

/** What a payment service reports; without a `code` its message tells. */
interface PayReport {
  code?: number
  errMsg?: string
}

declare global {
  interface Window {
    /** The payment of the phone package around the app; it rejects with a report too. A browser has none. */
    requestPayment?: (request: { provider: string, orderInfo: unknown }) => Promise<PayReport>
  }
}

/** Hands the server's pay data to WeChat or Alipay. "paid" is what the phone says; whether the money has arrived, the server knows. */
export async function requestPayment(provider: string, orderInfo: unknown): Promise<'paid' | 'cancelled' | 'failed'> {
  const request = { provider: provider === 'wechat' ? 'wxpay' : provider, orderInfo }
  const paying = !window.requestPayment && provider === 'wechat' && isWx() ? wapWechatPay(orderInfo) : window.requestPayment?.(request)
  const report: PayReport | undefined = await paying?.catch((refusal: PayReport) => ({ ...refusal, code: -1 }))
  const { code, errMsg = '' } = report ?? {}
  if (/cancel/i.test(errMsg)) return 'cancelled'
  return code === 0 || (code === undefined && /(?:^|:)ok$/i.test(errMsg)) ? 'paid' : 'failed'
}
