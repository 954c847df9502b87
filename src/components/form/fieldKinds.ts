/*
 * Ties the id of a form field to the control that edits it, the check of its answer, the text that
 * shows it and the upload of its files. The table is shared: `withStartValue` reads `format`,
 * while `formSubmit` runs `check` and then looks at `upload`. An id that isn't in the table gives
 * undefined, which makes `formSubmit` stop and return null.
 */
import type { Component } from 'vue'
import type { MomentFormat } from './controls/control'
import type { Check } from './formChecker'
import type { FieldParams } from '@/api/records/form'
import type { FileType } from '@/flows/upload'
import { isOn } from '@/common/value'
import FormChoices from './controls/FormChoices.vue'
import FormCity from './controls/FormCity.vue'
import FormMoment from './controls/FormMoment.vue'
import FormPictures from './controls/FormPictures.vue'
import FormRange from './controls/FormRange.vue'
import FormSelect from './controls/FormSelect.vue'
import FormText from './controls/FormText.vue'
import { answered, identity, place, range, telephone } from './formChecker'

interface FieldKind {
  control: Component
  /**
   * Also decides whether the field gets a start value: `withStartValue` leaves a field without a
   * format untouched. With one, an id that ends in "range" has its two ends filled, any other id
   * its own value.
   */
  format?: MomentFormat
  /**
   * Has to return exactly '' for a good answer, as `formSubmit` goes on to the next field for
   * nothing else.
   */
  check: Check
  /** The answer as it is read back; files show themselves. */
  display?: (params: FieldParams) => string
  /**
   * `type` goes to `multipleUpload`, `name` into the loading message. Without this entry
   * `sendFiles` returns early and blob paths stay in the answer.
   */
  upload?: { type: FileType, name: string }
}

const text = ({ value }: FieldParams) => String(value ?? '')
/**
 * An answer that isn't a list, such as one not given yet, reads as an empty text.
 */
const list = ({ value }: FieldParams) => Array.isArray(value) ? value.join(',') : ''
/**
 * An end that is missing takes the "~" with it: a start of 2024-05-01 alone reads "2024-05-01".
 */
const span = ({ start, end }: FieldParams) => [start?.value, end?.value].filter(Boolean).join('~')
/**
 * The area shows only while `status` is on, so one left in the params is not read back otherwise.
 * Parts that are missing leave no double space.
 */
const region = ({ province, city, area, status }: FieldParams) => [province, city, isOn(status) && area].filter(Boolean).join(' ')

/** The sixteen kinds of field that a shop can put into a form. */
export const fieldKinds: Partial<Record<string, FieldKind>> = {
  pictures: { control: FormPictures, check: answered, upload: { type: 10, name: '图片' } },
  uploadvideo: { control: FormPictures, check: answered, upload: { type: 20, name: '视频' } },
  singlelinetext: { control: FormText, check: answered, display: text },
  multilinetext: { control: FormText, check: answered, display: text },
  selector: { control: FormSelect, check: answered, display: text },
  radios: { control: FormChoices, check: answered, display: text },
  checkboxes: { control: FormChoices, check: answered, display: list },
  city: { control: FormCity, check: place, display: region },
  datepicker: { control: FormMoment, format: 'yyyy-MM-dd', check: answered, display: text },
  daterange: { control: FormRange, format: 'yyyy-MM-dd', check: range('日期'), display: span },
  timer: { control: FormMoment, format: 'hh:mm', check: answered, display: text },
  timerange: { control: FormRange, format: 'hh:mm', check: range('时间', { ordered: false }), display: span },
  datetime: { control: FormMoment, format: 'yyyy-MM-dd hh:mm', check: answered, display: text },
  datetimerange: { control: FormRange, format: 'yyyy-MM-dd hh:mm', check: range('日期时间'), display: span },
  identity: { control: FormText, check: identity, display: text },
  telephone: { control: FormText, check: telephone, display: text },
}
