/*
 * Checks the password rule by itself, then a whole set of rules run over one form.
 */
import type { Rules } from './validate'
import { expect, it } from 'vitest'
import { validate, validMobile, validPass, validRepeat } from './validate'

// A password needs two kinds of character and 8 to 16 of them. The underscore lies between "Z" and
// "a" and counts as a letter, so 'under_score' has one kind; the dash is a sign, so 'dash-dash'
// has two.
it.each([
  ['seven11', false],
  ['eleven11', true],
  ['elevenELEVEN', false],
  ['under_score', false],
  ['dash-dash', true],
  ['12345678', false],
  ['12345678901234567a', false],
])('the password %s will do: %s', (password, fine) => {
  expect(validPass(password) === '').toBe(fine)
})

it('tells each field\'s own fault, and the second password by the first', () => {
  const rules: Rules<'mobile' | 'password' | 'again'> = { mobile: validMobile, password: validPass, again: validRepeat }
  const model = { mobile: '138', password: 'eleven11', again: 'eleven12' }
  // 'eleven12' is a fine password in itself and fails only against the first one. Fields without a
  // fault get no key.
  expect(validate(rules, model)).toEqual({ mobile: '请输入正确的手机号', again: '两次输入密码不一致!' })
  expect(validate(rules, { ...model, mobile: '13800000001', again: 'eleven11' })).toEqual({})
})
