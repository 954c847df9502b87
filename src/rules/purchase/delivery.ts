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
export const isDelivered = ({ type }: { type: number }) => [0, 8, 13].includes(type)

/** The code of the kind that the shop likes best. */
export const preferredKind = (kinds: DeliveryKind[], dispatch_sort: string[]) => dispatch_sort.find(code => kinds.includes(deliveryKinds[code]!)) ?? '10'

const faces: Record<DeliveryKind, { code: string, title: string, icon: string }> = {
  express: { code: '10', title: '快递配送', icon: 'order/delivery_map.png' },
  verify: { code: '20', title: '到店自提', icon: 'order/delivery_verify.png' },
  intracity: { code: '30', title: '同城配送', icon: 'order/delivery_samecity.png' },
}

/** The picture of a kind, and what it is called: the shop may have names of its own, by code. */
export function deliveryFace(kind: DeliveryKind, dispatch_name: Partial<Record<string, string>>) {
  const { code, title, icon } = faces[kind]
  return { title: dispatch_name[code] || title, icon }
}
