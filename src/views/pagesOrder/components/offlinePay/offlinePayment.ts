import type { Answer } from '@/api/http/operation'
import type { OfflineAccount } from '@/api/records/offlinePayment'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { offlineAccount } from '@/api/records/offlinePayment'
import { useSettingStore } from '@/store/setting'

interface Payment {
  account: OfflineAccount
  /** What the buyer has shown. */
  proof?: { pictures: string[], remark: string }
}

/** Tells the server that the money will come from outside, and hears where it is to go. */
export async function waitingPayment(order_id: string): Promise<Answer<Payment>> {
  const order = useSettingStore().is_merchant ? order_id.split(',') : order_id
  const answer = await orderApi.pay({ order_id: order, pay_type: 'offline' })
  return ok(answer) ? { error: 0, account: offlineAccount(answer.data) } : answer
}

/** What the buyer has shown before. */
export async function sentPayment(order_id: string): Promise<Answer<Payment>> {
  const answer = await orderApi.orderDetail({ order_id })
  if (!ok(answer)) return answer
  const { pay_price, offline_pay_package: { offline, member } } = answer.order
  return { error: 0, account: { ...offline, pay_price }, proof: { pictures: member.pay_proof, remark: member.remark } }
}
