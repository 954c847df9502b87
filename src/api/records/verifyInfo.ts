import type { Reads } from '@/common/read'
import { number, record, text } from '@/common/read'

/** What a buyer shows to pick an order up, or to use what was bought. */
export const verifyInfo = record({
  code: text,
  /** -1 when it has expired. */
  status: number,
  buyer_name: text,
  buyer_mobile: text,
  /** The place that the buyer chose. */
  title: text,
  address: text,
})
export interface VerifyInfo extends Reads<typeof verifyInfo> {}
