import type { DecoratedPage } from '../../decoratedPage'
import type { Length, Widget } from '@/api/records/decoration'
import type { DiyformField } from '@/api/records/form'
import { decorateApi } from '@/api/decorateApi'
import { ok } from '@/api/http/operation'
import { PAGE_TYPE_DIY, PAGE_TYPE_HOME } from '@/api/records/decoration'
import { formDetail } from '@/api/records/form'

interface DiyformChoices {
  formid?: string
  btntext?: string
  /** 0 leads to the success page afterwards, others to the link. */
  event?: Length
  linkurl?: string
  wxappid?: string
}

type DiyformState = Awaited<ReturnType<typeof diyform>>['params']
export type DiyformWidget = Widget<DiyformChoices & DiyformState, { btncolor?: string }, DiyformField>

/** How far a form has come that the shop audits, by `verify_status`; without one it was never submitted. */
type AuditState = 'new' | 'waiting' | 'passed' | 'refused'
const auditStates: Partial<Record<string, AuditState>> = { 0: 'waiting', 1: 'passed', 2: 'refused' }

/** The shop sees from which of its own pages an answer came. */
function locationOf({ request: { type }, settings: { page_name, title } }: DecoratedPage) {
  return (type === PAGE_TYPE_HOME || type === PAGE_TYPE_DIY) && { location: page_name || title }
}

/** The shop's sample pictures are no answer. */
function withoutFiles(field: DiyformField): DiyformField {
  return ['pictures', 'uploadvideo'].includes(field.id) ? { ...field, params: { ...field.params, value: [] } } : field
}

/** The fields of a form, and what this buyer may do with it. */
export async function diyform({ params: { formid }, data }: Widget<DiyformChoices>, page: DecoratedPage) {
  const isPreview = Boolean(page.request.previewId)
  const answer = isPreview ? null : await decorateApi.getFormDetail({ id: formid })
  const form = answer && ok(answer) ? answer.data : formDetail({ content: isPreview ? data : [] })
  const audited = form.type === '2'
  const status = (audited && auditStates[form.verify_status]) || 'new'
  return {
    data: status === 'new' ? form.content.map(withoutFiles) : form.content,
    params: {
      isPreview,
      audited,
      status,
      can_submit: form.can_submit,
      reject_reason: form.reject_reason,
      /** Goes to the server with the answers; the id is that of the try which they replace. */
      sent: { ...locationOf(page), ...(audited && { log_id: form.log_id }) },
      limitSubmit: form.is_submit_number,
      btnDisabled: form.is_member_submit_number,
    },
  }
}
