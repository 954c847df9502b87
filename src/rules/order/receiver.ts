import type { InfoRow } from './infoRows'
import type { OrderDetail } from '@/api/records/orderDetail'

/** Goods that are sent. */
const SENT = [0, 8, 9, 13]
const VISIT_ORDER = 50
/** Made out by the shop's staff, and elsewhere: there the parcels are cared for. */
const [MADE_BY_STAFF, ELSEWHERE] = [55, 80]

/** To whom the parcels go; nobody where there are none. */
export function receiverOf(order: OrderDetail) {
  const { activity_type, dispatch_type, create_from, orderGoods: [first] } = order
  if ([9, 12].includes(activity_type) || ['20', '50'].includes(dispatch_type) || [MADE_BY_STAFF, ELSEWHERE].includes(create_from) || !SENT.includes(first?.type ?? -1)) return
  const { buyer_name: name, buyer_mobile: mobile, address_province, address_city, address_area, address_detail } = order
  return { name, mobile, address: address_province + address_city + address_area + address_detail }
}

/** Who comes for the goods, or to use them. */
export function visitorOf({ verify_info, order_type, chain_shop_info }: OrderDetail) {
  if (!verify_info?.buyer_name || (order_type === VISIT_ORDER && chain_shop_info)) return
  return { name: verify_info.buyer_name, mobile: verify_info.buyer_mobile, address: '' }
}

/** In whose name the parcels go, when it isn't the shop's. */
export function senderRows({ create_from, extra_package: { drop_ship_data } }: OrderDetail): InfoRow[] {
  if (!drop_ship_data || create_from === ELSEWHERE) return []
  const { drop_ship_string = '', seller_name = '', seller_mobile = '' } = drop_ship_data
  return [
    { title: '代发信息', text: drop_ship_string },
    { title: '寄件人', text: seller_name },
    { title: '寄件人电话', text: seller_mobile },
  ].filter(({ text }) => text)
}
