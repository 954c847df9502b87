import type { AuditStatus } from './readAuditStatus'

/** Where those land whom the shop's audit has let in, and those of a shop without one. */
const landings = {
  login: { audited: 'home', welcome: 'back' },
  register: { audited: 'home', welcome: 'home' },
  merge: { audited: 'home', welcome: 'home' },
  bindPhone: { audited: 'back', welcome: 'back' },
} as const

/** What has made the buyer a member, or a member with a phone. */
export type Entry = keyof typeof landings

/** Where a member goes from there. */
export function landingAfter(entry: Entry, audit: AuditStatus, owesForm: boolean) {
  if (audit === 'phoneless' && entry !== 'bindPhone') return 'phone'
  if (owesForm) return 'registerInfo'
  if (audit === '20' || audit === '40') return 'audit'
  return landings[entry][audit === '30' ? 'audited' : 'welcome']
}
