/*
 * Holds the form of an after-sale application and sends it. Submitting checks the form, uploads
 * the pictures, posts everything together with the ids from the page's address, and on success
 * opens the detail page. A fault, a failed upload or a refused answer ends it early, and the form
 * keeps what was written.
 */
import type { RefundApplyInfo } from '@/api/records/refund'
import { reactive, watch } from 'vue'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { cutPrice } from '@/common/price'
import { oneAtATime } from '@/common/timing'
import { uploadOnce } from '@/flows/uploadOnce'
import { back, replace } from '@/router/navigate'
import { withLoading } from '@/runtime/loading'
import { pages, topPage, useOpenPage } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { EXCHANGE } from '../../refundKinds'
import { useRefundQuery } from '../../refundQuery'
import { faultOf } from './refundForm'

/** What the buyer writes to the shop, and how it gets there. */
export function useApplication(type: number) {
  const page = useOpenPage()
  const about = useRefundQuery()
  const { need_platform } = useRefundQuery('need_platform')
  const form = reactive({ price: '', content: '', reasons: [] as string[], pictures: [] as string[] })
  const upload = uploadOnce()

  async function send({ periodic: { first_periodic, last_periodic } }: RefundApplyInfo) {
    // A failed upload becomes undefined and stops the sending below. An empty list is truthy, so
    // an application without pictures still goes out.
    const pictures = await upload(form.pictures).catch(({ message }: Error) => void toast(message))
    return pictures && orderApi.refundSubmit({
      ...about,
      need_platform,
      refund_type: type,
      price: type === EXCHANGE ? undefined : cutPrice(form.price),
      content: form.content,
      reason: form.reasons.join(';'),
      images: pictures.length ? JSON.stringify(pictures) : undefined,
      ...(first_periodic && { first_periodic, last_periodic }),
    })
  }

  /** The application takes the place of its form, and of the choice before it: nobody comes back to them. */
  async function openDetail() {
    if (pages.at(-2)?.route.path === '/pagesOrder/refund/start') {
      // The watch has to stand before back() is called; otherwise the change of page could be
      // missed and the wait would not end.
      const hasClosed = new Promise(resolve => watch(topPage, resolve, { once: true }))
      void back()
      await hasClosed
    }
    // After the step back the start page is on top, so the detail takes its place.
    await replace({ path: '/pagesOrder/refund/detail', query: about })
  }

  const submit = oneAtATime(async (info: RefundApplyInfo) => {
    const fault = faultOf(form, type, info)
    if (fault) return toast(fault)
    const answer = await withLoading(send(info))
    if (!answer || !ok(answer)) return
    toast('提交成功', { icon: 'icon-m-yiwancheng' })
    // The buyer may have gone elsewhere while the request ran; that page must not be replaced.
    if (page === topPage()) await openDetail()
  })

  return { about, form, submit }
}
