/** The ways to pay that the app knows. */
const payMethods = ['balance', 'wechat', 'wechat_cross', 'alipay', 'offline', 'delivery'] as const
export type PayMethod = typeof payMethods[number]

/** These are paid in another app. */
export const isOutside = (method: PayMethod) => /^(?:wechat|alipay)/.test(method)

/** Those among the names, in their order. */
export const knownMethods = (names: string[]) => names.flatMap(name => payMethods.find(method => method === name) ?? [])
