import type { RefundRecord } from '@/api/records/refund'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { auto, back, replace } from '@/router/navigate'
import { ask } from '@/runtime/dialog'
import { entriesBelow } from '@/runtime/history'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { useRefundStore } from '../../refundStore'

const START = '/pagesOrder/refund/start'

/** What a buyer does about an application. `about` says which, `reload` shows what has become of it. */
export function useRefundActions(about: Record<string, string>, reload: () => unknown) {
  const store = useRefundStore()

  /** Back to where the buyer came from, or from a link to the order. */
  function goOrderDetail() {
    return entriesBelow() > 0 ? back() : replace({ path: '/pagesOrder/detail', query: { order_id: about.order_id! } })
  }

  const express = (more = {}) => auto({ path: '/pagesOrder/refund/express', query: { ...about, ...more } })

  const actions = {
    async cancel() {
      if (await ask({ text: '您将取消申请售后，确定继续吗？' }) && ok(await withLoading(orderApi.cancelRefund(about)))) await goOrderDetail()
    },
    askPlatform: () => replace({ path: START, query: { ...about, need_platform: '1' } }),
    change: () => replace({ path: START, query: about }),
    changeParcel({ member_express_encoding: key, member_express_code: code, member_express_name: name, member_express_sn: express_sn }: RefundRecord) {
      store.refund_checkEx = { ali_key: key, key, code, name }
      return express({ express_sn })
    },
    async receive() {
      if (!await ask({ text: '确定收到换货商品了吗？' }) || !ok(await withLoading(orderApi.exchangeSuc(about)))) return
      toast('操作成功')
      reload()
    },
    /** The insurance knows whether its courier has been there. */
    async sync() {
      if (ok(await withLoading(orderApi.submitExpress(about)))) reload()
    },
    express: () => express(),
  }
  return { actions, goOrderDetail }
}
