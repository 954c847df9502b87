/*
 * Feeds each reader several forms of the same thing and expects one value from all of them. Wrong
 * types and broken JSON have to end in the reader's empty value, without an exception.
 */
import type { Reader } from './read'
import { expect, it } from 'vitest'
import { amount, flag, joined, json, listOf, mapOf, maybe, number, or, record, text } from './read'

const goods = record({ id: text, stock: number })
/**
 * The empty list and record are truthy in JavaScript, so these rows also prove that `flag`,
 * `maybe` and `or` look inside an object before they take it for a value.
 */
const nothing = [undefined, null, '', [], {}]

// A row holds a label, a reader, the forms to try and the single result. A null inside a list is
// dropped, so [7, null, 9] gives two items, while { name: '茶' } is no list because its key doesn't
// start with a digit. '{broken' parses to undefined and '3' to a number, and the list reader turns
// both into [].
it.each<[string, Reader<unknown>, unknown[], unknown]>([
  ['an id', text, [7, '7'], '7'],
  ['no text', text, [...nothing, true], ''],
  ['a number', number, [12.5, '12.50'], 12.5],
  ['no number', number, [...nothing, 'many'], 0],
  ['on', flag, [1, '1', true], true],
  ['off', flag, [0, '0', false, ...nothing], false],
  ['an amount with all its digits', amount, ['12.50'], '12.50'],
  ['no amount', amount, nothing, '0.00'],

  ['a list', listOf(text), [['7', '9'], [7, null, 9], { 0: 7, 3: '9' }], ['7', '9']],
  ['no list', listOf(text), [...nothing, 'x', 3, { name: '茶' }], []],
  ['a list in one text', joined, ['a.png,b.png', ['a.png', 'b.png']], ['a.png', 'b.png']],
  ['a map', mapOf(number), [{ 0: '5', 1: 6 }, [5, '6']], { 0: 5, 1: 6 }],
  ['a record', goods, [{ id: 7, stock: '3', other: 1 }], { id: '7', stock: 3 }],
  ['no record', goods, [...nothing, 'x', 3], { id: '', stock: 0 }],
  ['a JSON text', json(listOf(goods)), ['[{"id":7}]', [{ id: '7' }]], [{ id: '7', stock: 0 }]],
  ['a JSON text that holds something else', json(listOf(goods)), [...nothing, '{broken', '3', 'null', '{"name":"茶"}'], []],

  ['what may be missing', maybe(goods), [...nothing, false], undefined],
  ['what is usual when nothing came', or(flag, true), nothing, true],
  ['off, where on is usual', or(flag, true), [0, '0', false], false],
])('reads %s, in whatever form it comes', (_, read, forms, value) => {
  // The expected value is repeated once per form, so a failure shows which form was read
  // differently.
  expect(forms.map(form => read(form))).toEqual(forms.map(() => value))
})
