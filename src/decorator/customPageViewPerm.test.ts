/*
 * Sends raw settings through `pageSettings` before the check, for one member with label 7 and
 * level 3.
 */
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { pageSettings } from '@/api/records/decoration'
import { customPageViewPerm } from './customPageViewPerm'

/**
 * Numbers here, strings at the member: the check compares strictly, so `pageSettings` has to align
 * them, and turn "0" into something falsy.
 */
const labels = { limitlabel: '1', browsepermlabels: [{ id: 5 }] }
const levels = { limitlevel: '1', browsepermlevels: [{ id: 3 }] }

it.each<[string, Sent<typeof pageSettings>, boolean]>([
  ['without limits', { ...labels, limitlabel: '0' }, true],
  ['without labels to choose from', { limitlabel: 1, browsepermlabels: [] }, true],
  ['for other labels', labels, false],
  ['for this level', levels, true],
  ['for other labels or this level', { ...labels, ...levels }, true],
])('a page %s: %#', (_, settings, allowed) => {
  expect(customPageViewPerm(pageSettings(settings), { group_id: ['7'], level_id: '3' })).toBe(allowed)
})
