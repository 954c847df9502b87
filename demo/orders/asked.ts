import type { MemberCall } from '../server/call'
import type { OrderedLine } from './orderedLines'
import type { confirmedOrder } from '@/api/records/checkout'
import type { Sent } from '@/common/read'

const TOP_UP = 6
const FROM_ABROAD = 13

/** What only some goods need to know of their buyers, and where they come from. */
export function askedFor([first]: OrderedLine[], { shop }: MemberCall): Sent<typeof confirmedOrder> {
  const type = first?.product?.row.type
  const { plugins } = shop.settings
  return {
    ...(type === TOP_UP && { network_recharge: { quova_goods_type: '1', params_template: { name: '手机号码' } } }),
    ...(type === FROM_ABROAD && { cross_warehouse: '宁波保税仓' }),
    ...(plugins && 'warehouse' in plugins && { warehouse_id: 1 }),
  }
}
