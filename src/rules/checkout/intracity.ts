/*
 * Decides whether goods can be brought to the buyer's address and, if not, words the warning and
 * the link that helps. The shop itself is judged by the error and province of the order, a
 * merchant by the error on its own entry.
 */
import type { ConfirmedOrder, OrderShop } from '@/api/records/checkout'
import type { RouteTarget } from '@/common/route'

const TOO_FAR = [230132, 230135]
const TOO_LITTLE = [230133, 230136]
const ABROAD = '国外'

type Destination = Pick<ConfirmedOrder, 'dispatch_intracity_error' | 'address_province'>

export function isTooFar({ dispatch_intracity_error: error, address_province }: Destination) {
  // Without an error the code falls back to 0, which is in neither list.
  return address_province === ABROAD || TOO_FAR.includes(error?.code ?? 0)
}

/** The shop brings larger orders only. */
export const isTooLittle = (error: ConfirmedOrder['dispatch_intracity_error']) => TOO_LITTLE.includes(error?.code ?? 0)

/** Why the goods of a shop aren't brought to the buyer's address, and what helps. */
export function deliveryWarning(order: Destination, { merchant, sub_shop_id, dispatch_intracity_error: error }: OrderShop) {
  // For a merchant, whatever error it has leads to a warning. The shop itself warns only when the
  // address is too far, so a too small order returns nothing here.
  if (merchant ? !error : !isTooFar(order)) return
  const lacks = merchant && isTooLittle(error)
  const help: { name: string, to: RouteTarget } = lacks
    ? { name: '去凑单', to: { path: '/pagesMerchant/index/index', query: { shop: sub_shop_id } } }
    : { name: '查看配送范围', to: { path: '/pagesOrder/deliveryArea', query: merchant && { sub_shop_id } } }
  // No link is offered for an address abroad.
  return {
    text: lacks ? `该商户商品${error?.msg}` : '所选地址不在配送范围内',
    help: order.address_province === ABROAD ? undefined : help,
  }
}
