import type { Flag } from './decoration'
import type { Reader, Reads } from '@/common/read'
import { flag, isObject, json, listOf, record, shaped, text } from '@/common/read'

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

/** A field of a form that the shop designed. It goes back to the server with the answer, so it stays as the shop wrote it. */
export interface DiyformField {
  /** Its kind. */
  id: string
  _sortId: string
  /** What there is to choose from. */
  data: { name: string }[]
  params: FieldParams
}

const known = record({ id: text, _sortId: text, data: listOf(record({ name: text })), params: record({ title: text }) })
const withoutGaps = (fields: object) => Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== null))

const field: Reader<DiyformField, object> = value => {
  const sent: { params?: unknown } = isObject(value) ? value : {}
  const { params: { title }, ...field } = known(sent)
  return { ...sent, ...field, params: { ...isObject(sent.params) && withoutGaps(sent.params), title } }
}
export const formFields = json(listOf(field))

export interface Form {
  id: string
  content: DiyformField[]
}

export const noForm = (): Form => ({ id: '', content: [] })

/** A form, with an id only when it asks something. */
export const form = shaped(record({ id: text, content: formFields }), (form): Form => form.content.length ? form : noForm())

/** An answered form, as the server stores it. */
export interface SubmittedForm {
  form_id: string
  content: string
}

/** A form on a decorated page, and how far this buyer has come with it. */
export const formDetail = record({
  content: formFields,
  /** "2" for a form that the shop audits. */
  type: text,
  /** Each buyer may submit it only so often. */
  is_submit_number: flag,
  /** This buyer has done so. */
  is_member_submit_number: flag,
  /** Of an audited form: "0" waits, "1" passed, "2" refused; empty before the first try. */
  verify_status: text,
  can_submit: flag,
  reject_reason: text,
  /** The try that a new one replaces. */
  log_id: text,
})
export interface FormDetail extends Reads<typeof formDetail> {}
