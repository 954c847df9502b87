/*
 * Runs auditOutcome through a table of situations, one per row. A row names a path and the few
 * facts that differ from a guest in a shop without audit, and the last column is the exact result.
 * The page flags come from the real records, so changing a flag such as noAudit in the page table
 * can change a result here.
 */
import { expect, it } from 'vitest'
import { auditOutcome } from './memberAudit'
import { recordOf } from './records'

type Facts = Parameters<typeof auditOutcome>[0]
const HOME = '/pages/index/index'
const AUDIT = '/pagesMemberAudit/index'
const REGISTER = '/pagesLogin/registerInfo'
const member = { isLogin: true }
const audited = { auditOn: true }

// True and undefined are separate results: a guest already on the audit page gets true from goTo,
// while skipsAudit returns nothing before any other check.
it.each<[string, string, Partial<Facts>, ReturnType<typeof auditOutcome>]>([
  ['a guest of an audited shop sees the audit page', HOME, audited, AUDIT],
  ['which opens itself', AUDIT, audited, true],
  ['but may download the app', '/pagesDownload/index', audited, true],
  ['or bring friends', '/pagesCommissionExplosive/index', audited, undefined],
  ['a member who owes registration information gives it first', HOME, { ...member, mustRegister: true }, REGISTER],
  ['on a page of its own', REGISTER, { ...member, mustRegister: true }, undefined],
  ['unless a phone is being bound', HOME, { ...member, mustRegister: true, binding: true }, undefined],
  ['or the form has just been left', HOME, { ...member, mustRegister: true, from: REGISTER }, undefined],
  ['a member under audit waits', HOME, { ...member, underAudit: true }, '/pagesMemberAudit/audit'],
  ['until the notice was seen', HOME, { ...member, underAudit: true, noticed: true }, undefined],
  ['the audit page is not for members who have passed', AUDIT, { ...audited, ...member }, HOME],
  ['nor for a shop without audit', AUDIT, {}, HOME],
  ['everybody else goes where they want', HOME, member, undefined],
])('%s', (_, path, facts, outcome) => {
  const to = { path, meta: recordOf(path)!.meta! }
  // The row's facts are spread last and so win over the defaults; '/' as from matches neither the
  // registration nor the binding page.
  expect(auditOutcome({ to, from: '/', auditOn: false, isLogin: false, mustRegister: false, underAudit: false, binding: false, noticed: false, ...facts })).toBe(outcome)
})
