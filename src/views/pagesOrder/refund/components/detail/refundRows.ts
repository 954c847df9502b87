/*
 * Turns a refund record into the titled rows of its detail page. The rows stand in display order,
 * each with its own condition, and the filter at the end drops those whose condition fails or
 * whose text is empty.
 */
import type { RefundDetail } from '@/api/records/refund'
import type { InfoRow } from '@/rules/order/infoRows'
import { LOCAL_LIFE } from '@/rules/order/orderFacts'
import { EXCHANGE } from '../../refundKinds'

/** What was asked for, and why. */
export function refundRows({ refund, goods_info: [first], periodic_refund_text }: RefundDetail, credit_text: string): InfoRow[] {
  const { refund_type, refund_type_text, price, credit, reason, content, create_time, is_refund_one } = refund
  const isPaidBack = refund_type !== EXCHANGE
  // Only the first of the goods decides; without any, the type counts as 0.
  const isLocalLife = LOCAL_LIFE.includes(first?.type ?? 0)
  // "0" is a text too and would pass the filter, so credits need their own test against zero.
  return [
    { title: '售后期数', text: periodic_refund_text, show: true },
    { title: '处理方式', text: refund_type_text, color: 'var(--primary)', show: true },
    { title: '退款金额', text: `¥${price}`, color: 'var(--signal)', show: isPaidBack },
    { title: '退款原因', text: reason, show: isPaidBack && isLocalLife },
    { title: `退款${credit_text}`, text: String(credit), color: 'var(--signal)', show: isPaidBack && credit > 0 },
    { title: '退款说明', text: content, show: !is_refund_one },
    { title: '申请时间', text: create_time, show: !is_refund_one },
  ].filter(({ text, show }) => show && text)
}
