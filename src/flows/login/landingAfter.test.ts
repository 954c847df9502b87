/*
 * Checks where landingAfter sends a member, and which rule wins when several apply: a missing
 * phone comes before an owed form, and the form before the audit page.
 */
import { expect, it } from 'vitest'
import { landingAfter } from './landingAfter'

// Taking the argument types from landingAfter keeps the rows in step with its signature.
it.each<[string, ...Parameters<typeof landingAfter>, string]>([
  ['logs in', 'login', '', false, 'back'],
  ['logs in after the shop has let them in', 'login', '30', false, 'home'],
  ['logs in while the shop looks at them', 'login', '20', false, 'audit'],
  ['logs in after a refusal', 'login', '40', false, 'audit'],
  ['still owes the registration form', 'login', '20', true, 'registerInfo'],
  ['logs in and needs a phone for the audit', 'login', 'phoneless', true, 'phone'],
  ['registers', 'register', '', false, 'home'],
  ['binds a phone on the way to something', 'bindPhone', '30', false, 'back'],
])('a member who %s', (_, entry, audit, owesForm, landing) => {
  expect(landingAfter(entry, audit, owesForm)).toBe(landing)
})
