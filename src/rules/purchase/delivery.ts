import type { DetailInfo } from '@/api/records/goodsDetail'

/** How an order reaches its buyer, in the server's words: sent, picked up at a store, brought within the city. */
export type DeliveryKind = 'express' | 'verify' | 'intracity'

export const NO_DELIVERY = '没有可用的配送方式'

/** By the code that orders and the shop's settings have for it. */
export const deliveryKinds: Record<string, DeliveryKind> = { 10: 'express', 20: 'verify', 30: 'intracity' }

/** Those that the shop offers and that the goods allows. */
export function deliveryOf({ data: { goods }, intracity }: DetailInfo) {
  return Object.values(deliveryKinds).filter(kind => goods[`dispatch_${kind}`] && intracity[`${kind}_enable`])
}

/** Physical, wholesale and cross-border goods; others are used at the shop or come by themselves. */
export const isDelivered = ({ type }: DetailInfo['data']['goods']) => [0, 8, 13].includes(type)

/** The code of the kind that the shop likes best. */
export const preferredKind = (kinds: DeliveryKind[], dispatch_sort: string[]) => dispatch_sort.find(code => kinds.includes(deliveryKinds[code]!)) ?? '10'
