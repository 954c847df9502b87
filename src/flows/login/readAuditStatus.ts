import { MEMBER_AUDIT_TO_LOGIN } from '@/api/http/resultCodes'
import { memberApi } from '@/api/memberApi'
import { onPhone } from '@/platform/storage'

/** A member's registration waits for the shop, was refused, has passed or lacks a phone; empty when the shop doesn't audit. */
export type AuditStatus = '20' | '40' | '30' | 'phoneless' | ''

const statuses: Record<number, AuditStatus> = { 211302: '20', 211303: '40', 211304: '30', [MEMBER_AUDIT_TO_LOGIN]: 'phoneless' }

/** Asks how the shop's audit of the member stands, and keeps that for the way through the app. */
export async function readAuditStatus() {
  const { error, message = '' } = await memberApi.getAuditStatus({}, { errorToast: false })
  const status = statuses[error] ?? ''
  if (status === '20' || status === '40') onPhone.write('auditStatus', status)
  else onPhone.remove('auditStatus')
  return { status, message }
}
