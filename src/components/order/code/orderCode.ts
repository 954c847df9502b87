import type { Popup } from '@/composables/usePopupQueue'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { overlay } from '@/composables/usePopupQueue'
import { withLoading } from '@/runtime/loading'

const EXPIRED = -1

/** A sheet with the code of an order that is picked up or used at a place; nothing without a good one. */
export function orderCode(order_id: string, codeTitle: '自提' | '核销'): Popup {
  return async function* () {
    const answer = await withLoading(orderApi.getVerifyInfo({ order_id }))
    if (!ok(answer) || !answer.data.code || answer.data.status === EXPIRED) return
    yield overlay(import('./CodePicker.vue'), { codeData: answer.data, codeTitle, order_id })
  }
}
