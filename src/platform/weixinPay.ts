/*
 * Pays through the bridge in WeChat's browser: the server's data is narrowed to the named fields,
 * the bridge awaited, and its err_msg handed on as the errMsg that requestPayment judges.
 */
import { record, text } from '@/common/read'

interface Bridge {
  invoke: (request: string, params: object, done: (report: { err_msg: string }) => void) => void
}

declare global {
  interface Window {
    /** WeChat's browser puts it into its pages, a little after they open. */
    WeixinJSBridge?: Bridge
  }
}

const payData = record({ appId: text, timeStamp: text, timestamp: text, nonceStr: text, package: text, signType: text, paySign: text })

/**
 * Without a bridge this never settles, so requestPayment takes this way only when isWx() holds.
 */
function bridge() {
  return new Promise<Bridge>(resolve => {
    if (window.WeixinJSBridge) resolve(window.WeixinJSBridge)
    else document.addEventListener('WeixinJSBridgeReady', () => resolve(window.WeixinJSBridge!), { once: true })
  })
}

/** Pays in the browser of WeChat. */
export async function wapWechatPay(orderInfo: unknown): Promise<{ errMsg: string }> {
  // Both spellings are taken out; timeStamp goes back in, filled from timestamp when it is empty.
  const { timestamp, timeStamp, ...data } = payData(orderInfo)
  const weixin = await bridge()
  return new Promise(resolve => weixin.invoke('getBrandWCPayRequest', { ...data, timeStamp: timeStamp || timestamp }, ({ err_msg }) => resolve({ errMsg: err_msg })))
}
