/*
 * Checks which start value a date or time field gets from its `status`, with the clock held still
 * so that "now" is a known text.
 */
import type { FieldParams } from '@/api/records/form'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { withStartValue } from './startValue'

// Months count from 0, so this is 1 May 2024, 08:05 local time.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2024, 4, 1, 8, 5) }))
afterEach(() => void vi.useRealTimers())

// Status 0 fills in now only where no value stands, and 2 empties the value even if one was set.
// In a range each end follows its own status.
it.each<[kind: string, params: Partial<FieldParams>, started: Partial<FieldParams>]>([
  ['datepicker', { status: 0 }, { value: '2024-05-01' }],
  ['datetime', { status: 0, value: '2024-01-01 10:00' }, { value: '2024-01-01 10:00' }],
  // A text is no choice of the shop's.
  ['timer', { status: '0', value: '' }, { value: '' }],
  ['timer', { status: 1, value: '18:30' }, { value: '18:30' }],
  ['timer', { status: 2, value: '18:30' }, { value: '' }],
  ['timerange', { start: { status: 0 }, end: { status: 2, value: '18:30' } }, { start: { status: 0, value: '08:05' }, end: { status: 2, value: '' } }],
])('%s %o', (id, params, started) => {
  // Compares only the named params, so the title and others may stay beside them.
  expect(withStartValue({ id, _sortId: '1', data: [], params: { title: '', ...params } }).params).toMatchObject(started)
})
