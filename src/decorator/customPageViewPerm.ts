import type { PageSettings } from '@/api/records/decoration'
import type { Member } from '@/api/records/member'

type Limits = Pick<PageSettings, 'limitlabel' | 'browsepermlabels' | 'limitlevel' | 'browsepermlevels'>

/** A shop can keep a page for members with one of these labels, or of one of these levels. */
export function customPageViewPerm({ limitlabel, browsepermlabels, limitlevel, browsepermlevels }: Limits, { group_id, level_id }: Pick<Member, 'group_id' | 'level_id'>) {
  const labels = limitlabel ? browsepermlabels : []
  const levels = limitlevel ? browsepermlevels : []
  if (!labels.length && !levels.length) return true
  return labels.some(({ id }) => group_id.includes(id)) || levels.some(({ id }) => id === level_id)
}
