/*
 * Checks a purchase, hands in its form and passes the order on to startOrder, which opens the
 * order page. Each step can end it with false: a reason against ordering, a form that the server
 * refuses, or startOrder itself. The form goes first, so that no pending order is begun after a
 * refused one.
 */
import type { CompletePurchase, Selection } from './purchase'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { deliveryOf } from '@/rules/purchase/delivery'
import { groupParams, orderPath, orderQuery } from '@/rules/purchase/handoff'
import { whyNotOrdered } from '@/rules/purchase/whyNot'
import { toast } from '@/runtime/toast'
import { useSettingStore } from '@/store/setting'
import { orderedForm } from './orderedForm'
import { startOrder } from './startOrder'

/** The merchant, where the mall has several. */
const merchantOf = ({ detail }: CompletePurchase) => useSettingStore().is_merchant ? detail.data.sub_shop_info.id : undefined

/**
 * True without a form, as there is nothing to hand in.
 */
async function sendForm(purchase: CompletePurchase, selection: Selection) {
  const form = orderedForm(purchase, selection)
  if (!form) return true
  const [{ option_id } = { option_id: '0' }] = selection.lines
  const goods_id = purchase.creditGoods ?? purchase.detail.data.goods.id
  return ok(await orderApi.submitGoodsForm({ ...form, goods_id, option_id, sub_shop_id: merchantOf(purchase) }))
}

/** Takes what was chosen to the order page. */
export async function orderNow(purchase: CompletePurchase, selection: Selection) {
  const reason = whyNotOrdered(purchase)
  if (reason) toast(reason)
  if (reason || !await sendForm(purchase, selection)) return false

  const { detail, room_id } = purchase
  const { lines, ladder, slots = [] } = selection
  // The quantity is the sum over the lines: totals of 2 and 3 make 5.
  const query = orderQuery(purchase, lines[0]?.option_id ?? '0', lines.reduce((sum, { total }) => sum + total, 0))
  const merchant = merchantOf(purchase)
  const kinds = deliveryOf(detail)
  // An empty list of kinds becomes undefined, because startOrder refuses an empty list but lets a
  // missing one through. With a merchant, the slots are filed under its id.
  return startOrder({
    path: orderPath(purchase),
    query: { ...query, ...(room_id && { room_id }) },
    goods_info: lines.map(line => ({ goods_id: query.goods_id!, ...line })),
    delivery: kinds.length ? kinds : undefined,
    extend_params: groupParams(purchase, ladder),
    appointment_info: merchant ? { [merchant]: slots } : slots,
    free_goods_code: detail.activity.member_card_free_goods.free_goods_code || undefined,
  })
}
