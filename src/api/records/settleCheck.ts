import type { Reads } from '@/common/read'
import { amount, flag, listOf, mapOf, number, or, record, shaped, text } from '@/common/read'

/** A line that a buyer wants to order. */
const settledLine = shaped(record({
  goods_id: text,
  option_id: or(text, '0'),
  total: number,
  type: number,
  thumb: text,
  options: record({ thumb: text }),
  activity_type: listOf(text),
}), ({ options, ...line }) => ({ ...line, optionThumb: options.thumb || line.thumb }))
export interface SettledLine extends Reads<typeof settledLine> {}

/** Whether what was chosen can be sent together. Kinds of delivery have their names: "express", "verify", "intracity". */
export const settleCheck = {
  is_success: flag,
  /** How it can be sent, if together. */
  dispatch_type: listOf(text),
  /** Otherwise what each kind of delivery can take. */
  count_info: mapOf(record({ total: number, total_price: amount })),
  goods_data: mapOf(listOf(settledLine)),
}
