/*
 * Cancels, receives, deletes or verifies an order. Each kind in changes brings its question, its
 * request and perhaps a closing message, and changeOrder runs them in that order, so a new kind
 * needs only an entry there.
 */
import type { Envelope } from '@/api/http/endpoint'
import type { PlacedOrder } from '@/api/records/placedOrder'
import type { Question } from '@/runtime/dialog'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { ask } from '@/runtime/dialog'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { useSettingStore } from '@/store/setting'

const PICK_UP = 10

interface Change {
  question: (order: PlacedOrder) => Question
  send: (order: PlacedOrder) => Promise<Envelope>
  done?: string
}

/** What a buyer can make of an order, and is asked before. */
const changes = {
  cancel: {
    question: () => ({ text: '确定取消订单吗？' }),
    send: ({ id }) => orderApi.cancelOrder({ id }),
  },
  receive: {
    question: () => ({ text: '确定收到所有商品了吗？' }),
    send: ({ id }) => orderApi.finishOrder({ id }),
  },
  delete: {
    question: () => ({ text: '确定删除订单吗？' }),
    send: ({ id }) => orderApi.deleteOrder({ id }),
    done: '删除成功',
  },
  verify: {
    // An order_type of 10 is confirmed as a pick-up, others as a verification.
    question: ({ order_type }) => ({ title: order_type === PICK_UP ? '确认自提' : '确认核销', text: '确认后订单核销码失效\n同时订单将自动变更为已完成' }),
    // The store's id goes along only where is_merchant holds.
    send: ({ id: order_id, sub_shop_id }) => orderApi.confirmVerify({ order_id, ...(useSettingStore().is_merchant && { sub_shop_id }) }),
    done: '已完成',
  },
} satisfies Record<string, Change>

/** True once the server has done it. */
export async function changeOrder(kind: keyof typeof changes, order: PlacedOrder) {
  // The wider type lets done be read from kinds that don't have it, such as cancel.
  const { question, send, done }: Change = changes[kind]
  // Nothing is sent unless the buyer agrees; a refusal by the buyer and one by the server both
  // give false.
  if (!await ask(question(order)) || !ok(await withLoading(send(order)))) return false
  toast(done)
  return true
}
