/*
 * Asks the shop's optional after-payment features about one order. The exported functions go
 * through one helper, which turns a disabled plugin, a rejected request and a refused answer alike
 * into undefined, so callers only test for a value.
 */
import type { ApiOptions, Params } from '@/api/http/endpoint'
import type { Answer } from '@/api/http/operation'
import { generalApi } from '@/api/generalApi'
import { ok } from '@/api/http/operation'
import { memberApi } from '@/api/memberApi'
import { orderApi } from '@/api/orderApi'
import { useSettingStore } from '@/store/setting'

/** What the shop has for a buyer who has paid an order; nothing where a feature is off, or fails. */
async function given<Data>(order_id: string, ask: (params: Params, options: ApiOptions) => Promise<Answer<{ data: Data }>>, plugin?: string) {
  if (plugin && !useSettingStore().hasPlugin(plugin)) return
  // A rejected request becomes null here, so callers need no catch of their own for it.
  const answer = await ask({ order_id }, { errorToast: false }).catch(() => null)
  return answer && ok(answer) ? answer.data : undefined
}

export async function getMarket(order_id: string) {
  const market = await given(order_id, orderApi.getPayMarket, 'payMarket')
  // A falsy status counts as no market, even when the request itself succeeded.
  return market?.status ? market : undefined
}
export const getFissionCoupon = (order_id: string) => given(order_id, orderApi.getFissionCoupon, 'fissionCoupon')
export const getConsumeDrawData = (order_id: string) => given(order_id, generalApi.getOrderDraw, 'consumeDraw')
export const getTeam = (order_id: string) => given(order_id, memberApi.getGroupsSuccess)
