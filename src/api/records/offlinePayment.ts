import type { Reads } from '@/common/read'
import { amount, flag, or, record, text } from '@/common/read'

/** Where buyers send their money themselves, and what the shop wants to see of it. */
export const offlineAccount = record({
  /** "2": by the shop's pay code, not to an account. */
  off_type: or(text, '1'),
  account_name: text,
  bank: text,
  bank_no: text,
  /** What is to be written on the transfer. */
  bank_desc: text,
  pay_code: text,
  pay_desc: text,
  pay_price: amount,
  pay_proof_img: text,
  pay_proof_status: or(flag, true),
})
export interface OfflineAccount extends Reads<typeof offlineAccount> {}
