import type { PageSettings } from '@/api/records/decoration'
import type { Member } from '@/api/records/member'
import { same } from '@/common/value'

/** A shop can keep a page for members with one of these labels, or of one of these levels. */
export function customPageViewPerm({ limitlabel, browsepermlabels, limitlevel, browsepermlevels }: PageSettings, { group_id = [], level_id }: Partial<Member>) {
  const labels = (same(limitlabel, 1) && browsepermlabels) || []
  const levels = (same(limitlevel, 1) && browsepermlevels) || []
  if (!labels.length && !levels.length) return true
  return labels.some(({ id }) => group_id.some(own => same(own, id))) || levels.some(({ id }) => same(id, level_id))
}
