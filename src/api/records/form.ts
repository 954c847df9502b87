import type { Flag } from './settings'
import { readJson } from '@/common/value'

/** A date or a time that a form asks for. */
export interface FormMoment {
  value?: string
  /** 0: starts with now. 2: starts empty, whatever `value` the shop stored. */
  status?: number
  tip?: string
}

/** What a field says, and what the buyer answered. */
export interface FieldParams {
  title: string
  required?: Flag
  explain?: string
  /** Stands in the control while there is no answer. */
  tip?: string
  value?: string | string[]
  /** Of a date or time as above; of a place 0 for the city, 1 for the district, 2 for the province. */
  status?: number | string
  province?: string
  city?: string
  area?: string
  start?: FormMoment
  end?: FormMoment
  /** Most pictures or videos. */
  maxNumber?: number | string
}

/** A field of a form that the shop designed. */
export interface DiyformField {
  /** Its kind. */
  id: string
  _sortId: string
  /** What there is to choose from. */
  data?: { name: string }[]
  params: FieldParams
}

export interface Form {
  id: string
  content: DiyformField[]
}

export const noForm = (): Form => ({ id: '', content: [] })

/** A form as answers have it, with its fields as a JSON text. */
export type FormRecord = { id?: string, content?: string } | null

export function readForm(form?: FormRecord): Form {
  return form?.id && form.content ? { id: form.id, content: readJson(form.content, []) } : noForm()
}

/** An answered form, as the server stores it. */
export interface SubmittedForm {
  form_id: string
  content: string
}

/** A form on a decorated page, and how far this buyer has come with it. */
export interface FormDetail {
  /** The fields, as a JSON text. */
  content: string
  /** 2 for a form that the shop audits. */
  type?: number | string
  /** Each buyer may submit it only so often. */
  is_submit_number?: Flag
  /** This buyer has done so. */
  is_member_submit_number?: Flag
  /** Of an audited form: 0 waits, 1 passed, 2 refused; empty before the first try. */
  verify_status?: number | string | null
  can_submit?: Flag
  reject_reason?: string | null
  /** The try that a new one replaces. */
  log_id?: string | null
}
