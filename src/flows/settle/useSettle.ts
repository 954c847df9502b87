import type { Handoff } from '../purchase/startOrder'
import type { Answer } from '@/api/http/operation'
import type { settleCheck } from '@/api/records/settleCheck'
import type { ReadFields } from '@/common/read'
import type { Parcel } from '@/rules/cart/parcels'
import type { DeliveryKind } from '@/rules/purchase/delivery'
import { reactive } from 'vue'
import { ok } from '@/api/http/operation'
import { oneAtATime } from '@/common/timing'
import { kindsOf, mixesActivities, parcelsOf } from '@/rules/cart/parcels'
import { NO_DELIVERY } from '@/rules/purchase/delivery'
import { withLoading } from '@/runtime/loading'
import { topPage } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { startOrder } from '../purchase/startOrder'

interface Chosen {
  goods_id: string
  type?: number
  activity_type?: string[]
}

/** What differs between the places where buyers settle. */
export interface SettleRoad<Line extends Chosen> {
  /** Whether these can be sent together; `along` goes with the question once the buyer has chosen how they are sent. */
  check: (lines: Line[], along: { type?: DeliveryKind, is_pop?: '1' }) => Promise<Answer<ReadFields<typeof settleCheck>>>
  /** What the order page is handed, beside the ways to deliver. */
  order: () => Handoff
  /** Goods of several activities are refused at once, not only in a parcel. */
  oneActivity?: true
  /** True when something else comes first, after which the buyer settles again. */
  before?: () => boolean
  /** True when something else leads on to the order page. */
  beforeOrder?: (order: Handoff, lines: Line[]) => boolean
  /** The server knows other goods than the buyer sees. */
  onRefused?: () => unknown
}

/** The way from chosen goods to the order page. What can't be sent together is split into parcels, and the buyer orders one. */
export function useSettle<Line extends Chosen>({ check, order, oneActivity, before, beforeOrder, onRefused }: SettleRoad<Line>) {
  const split = reactive({ open: false, parcels: [] as Parcel[] })

  function offer(parcels: Parcel[]) {
    if (!parcels.length) return toast(NO_DELIVERY)
    Object.assign(split, { open: true, parcels })
  }

  const settle = oneAtATime(async (lines: Line[], kind?: DeliveryKind) => {
    if ((kind || oneActivity) && mixesActivities(lines)) return toast('不同的活动类型 暂不支持同时下单')
    if (before?.()) return
    const page = topPage()
    const answer = await withLoading(check(lines, kind ? { type: kind, is_pop: '1' } : {}))
    // The buyer may have gone on meanwhile.
    if (topPage() !== page) return
    if (!ok(answer)) {
      split.open = false
      toast('商品信息变更')
      return onRefused?.()
    }
    if (!answer.is_success) return offer(parcelsOf(answer))
    const kinds = kindsOf(answer)
    const handoff = { ...order(), delivery: kind && kinds.length ? [kind] : kinds }
    split.open = false
    if (!kinds.length || !beforeOrder?.(handoff, lines)) await startOrder(handoff)
  })

  return { settle, split }
}
