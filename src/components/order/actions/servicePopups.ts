/*
 * Makes the two service pop-ups as async generators, which do their work when the pop-up's turn
 * comes. One that ends without yielding shows nothing, as when the settings can't be had.
 */
import type { PlacedOrder } from '@/api/records/placedOrder'
import type { Popup } from '@/composables/usePopupQueue'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { overlay } from '@/composables/usePopupQueue'
import { withLoading } from '@/runtime/loading'

/**
 * A function, so that the component is loaded when a pop-up needs it.
 */
const model = () => import('./VerifyRefundModel.vue')

/** Leads to the platform's staff. */
export async function* platformService() {
  const answer = await withLoading(orderApi.getPayConfig())
  if (!ok(answer)) return
  const { q_service_img_src: picture } = answer
  yield overlay(model(), { label: '平台客服', picture, text: picture ? '' : '暂无客服二维码' })
}

/** Says how goods for several visits are returned. */
export function visitService({ refund_name, refund_content, refund_image }: NonNullable<PlacedOrder['visits']>): Popup {
  return async function* () {
    // The fallback text appears only when both content and image are missing.
    yield overlay(model(), { label: refund_name, text: refund_content || (refund_image ? '' : '请联系商家处理售后'), picture: refund_image })
  }
}
