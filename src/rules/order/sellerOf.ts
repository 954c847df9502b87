import type { PlacedOrder } from '@/api/records/placedOrder'
import { LOCAL_LIFE } from './orderFacts'

/** Who sells an order, in a mall of merchants: a merchant, or a store of its neighbourhood. */
export function sellerOf({ goods_type, store_info, sub_shop_info }: PlacedOrder) {
  return LOCAL_LIFE.includes(goods_type)
    ? { logo: store_info.logo[0], name: store_info.title, is_self_shop: store_info.is_self_shop }
    : { logo: sub_shop_info.sub_shop_logo, name: sub_shop_info.sub_shop_name, is_self_shop: sub_shop_info.is_self_shop }
}
