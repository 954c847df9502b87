import type { CompletePurchase, Selection } from './purchase'

/** The form that a buyer fills in for a goods, as orders have it: with the questions as they were asked. */
export function orderedForm({ detail }: CompletePurchase, { form }: Selection) {
  return form && { ...form, type: 4, old_content: JSON.stringify(detail.data.goods.form_data.content) }
}
