/** Tablets of Apple call themselves a Mac. */
export function operationSystem(): 'ios' | 'android' {
  const { userAgent, maxTouchPoints } = navigator
  return /iphone|ipad/i.test(userAgent) || (/macintosh/i.test(userAgent) && maxTouchPoints > 1) ? 'ios' : 'android'
}

/** The app was opened as a web page in the browser of WeChat, or of Alipay. */
export const isWx = () => /micromessenger/i.test(navigator.userAgent)
export const isAlipay = () => /alipay/i.test(navigator.userAgent)
