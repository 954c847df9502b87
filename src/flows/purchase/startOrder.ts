import type { PendingOrder } from '@/rules/checkout/pendingOrder'
import { auto } from '@/router/navigate'
import { NO_DELIVERY, preferredKind } from '@/rules/purchase/delivery'
import { toast } from '@/runtime/toast'
import { useOrderCreateStore } from '@/store/orderCreate'
import { useSettingStore } from '@/store/setting'
import { requireMember } from '../login/requireMember'

export interface Handoff extends Partial<PendingOrder> {
  /** Another page on the way to the order page. */
  path?: string
  query?: Record<string, string>
}

/** Opens the order page with an order that holds this and nothing else. False when the order can't be made. */
export async function startOrder({ path = '/pagesOrder/create', query = {}, delivery, ...given }: Handoff) {
  if (!requireMember('buy')) return false
  if (delivery && !delivery.length) {
    toast(NO_DELIVERY)
    return false
  }
  const order = useOrderCreateStore()
  order.$reset()
  const kinds = delivery ?? []
  order.$patch({ ...given, delivery: kinds, dispatch_type: preferredKind(kinds, useSettingStore().systemSetting.dispatch_sort) })
  await auto({ path, query })
  return true
}
