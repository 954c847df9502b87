import type { DeliveryKind } from '../purchase/delivery'
import type { settleCheck, SettledLine } from '@/api/records/settleCheck'
import type { ReadFields } from '@/common/read'
import { deliveryKinds } from '../purchase/delivery'

/** What one kind of delivery can take of an order that has to be split. */
export interface Parcel {
  kind: DeliveryKind
  total: number
  total_price: string
  lines: SettledLine[]
}

type SettleCheck = ReadFields<typeof settleCheck>

const kinds = Object.values(deliveryKinds)

export const kindsOf = ({ dispatch_type }: Pick<SettleCheck, 'dispatch_type'>) => kinds.filter(kind => dispatch_type.includes(kind))

export function parcelsOf({ count_info, goods_data }: Pick<SettleCheck, 'count_info' | 'goods_data'>): Parcel[] {
  return kinds.flatMap(kind => {
    const count = count_info[kind]
    return count?.total ? [{ kind, ...count, lines: goods_data[kind] ?? [] }] : []
  })
}

/** Goods of several activities can't be in one order. */
export const mixesActivities = (lines: Partial<Pick<SettledLine, 'activity_type'>>[]) => new Set(lines.flatMap(({ activity_type = [] }) => activity_type)).size > 1
