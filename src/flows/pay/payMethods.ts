/** The ways to pay that the app knows; all but the first are paid in another app. */
const payMethods = ['balance', 'wechat', 'alipay'] as const
export type PayMethod = typeof payMethods[number]

/** Those among the names, in their order. */
export const knownMethods = (names: string[]) => names.flatMap(name => payMethods.find(method => method === name) ?? [])
