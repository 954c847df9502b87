import type { Answer } from '@/api/http/operation'
import { ok } from '@/api/http/operation'
import { ACTIVITY_OVER_CODE, CREDIT_STATUS_CODE, NOTHING_FOUND_CODE } from '@/api/http/resultCodes'

const EMPTY = [NOTHING_FOUND_CODE, ACTIVITY_OVER_CODE, CREDIT_STATUS_CODE]

/** The rows of a widget; null when the server failed, and the widget stays as it is. */
export function rowsFrom<Row, Item extends object>(answer: Answer<{ list: Row[] }>, read: (row: Row) => Item): { data: Item[] } | null {
  if (ok(answer)) return { data: answer.list.map(read) }
  return EMPTY.includes(answer.error) ? { data: [] } : null
}
