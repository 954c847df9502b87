/*
 * Compares the price formatters with exact texts for numbers, decimal texts, amounts in 万, ranges
 * and nothing at all. The tables fix where digits are cut rather than rounded.
 */
import { expect, it } from 'vitest'
import { formartOptPrice, formatPrice, money } from './price'

// "1.2万" is split at the point, and its "2万" already has two characters, so no zero is added. "3万"
// has no point: 万 leaves the integer and follows "00".
it.each([
  [12.5, '12', '50'],
  ['12.345', '12', '345'],
  [0.05, '0', '05'],
  ['-0.50', '-0', '50'],
  ['3万', '3', '00万'],
  ['1.2万', '1', '2万'],
  ['', '0', '00'],
  [null, '', ''],
])('%s is shown as %s and %s', (amount, integer, decimal) => {
  expect(formatPrice(amount)).toEqual({ integer, decimal })
})

// For 12399.5 the whole part splits into "1" and "2399": the cut form keeps "23", the full one
// "2399" plus the "5". A range gives its lower end because parseFloat stops at the dash.
it.each([
  // amount, plain, two decimals, 万 cut, 万 in full, 万 cut and two decimals
  ['10.50', '10.5', '10.50', '10.5', '10.5', '10.50'],
  [9999, '9999', '9999.00', '9999', '9999', '9999.00'],
  ['10000.00', '10000', '10000.00', '1万', '1万', '1万'],
  [12399.5, '12399.5', '12399.50', '1.23万', '1.23995万', '1.23万'],
  ['1.5万', '1.5万', '1.5万', '1.5万', '1.5万', '1.5万'],
  ['10.00-12.00', '10', '10.00', '10', '10', '10.00'],
  [null, '', '', '0', '0', '0'],
])('%s is written in five ways', (amount, plain, fixed, cut, full, cutAndFixed) => {
  expect([
    money(amount),
    money(amount, { fixed2: true }),
    money(amount, { wan: 'cut' }),
    money(amount, { wan: 'full' }),
    money(amount, { wan: 'cut', fixed2: true }),
  ]).toEqual([plain, fixed, cut, full, cutAndFixed])
})

it('shows a range with equal ends as one price', () => {
  expect(formartOptPrice('10.00-10.00')).toBe('10.00')
  // The ends differ as texts but are equal as numbers; the lower one is returned as it was
  // written.
  expect(formartOptPrice('10.00-10')).toBe('10.00')
  expect(formartOptPrice('10.00-12.00')).toBe('10.00-12.00')
})
