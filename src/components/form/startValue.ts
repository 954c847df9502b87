import type { DiyformField } from '@/api/records/form'
import { formatDate } from '@/common/date'
import { fieldKinds } from './fieldKinds'

interface Moment { status?: unknown, value?: unknown }

function started<Part extends Moment>(moment: Part, now: string): Part {
  if (moment.status === 2) return { ...moment, value: '' }
  return moment.status === 0 && !moment.value ? { ...moment, value: now } : moment
}

/** A date or a time starts with now or empty, as the shop wants it; what the buyer picked stays. */
export function withStartValue(field: DiyformField): DiyformField {
  const { id, params } = field
  const format = fieldKinds[id]?.format
  if (!format) return field
  const now = formatDate(new Date(), format)
  const { start = {}, end = {} } = params
  return {
    ...field,
    params: id.endsWith('range') ? { ...params, start: started(start, now), end: started(end, now) } : started(params, now),
  }
}
