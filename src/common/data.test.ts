/*
 * Checks that copying and merging Vue's reactive records gives results that share nothing with
 * their source.
 */
import { expect, it } from 'vitest'
import { reactive } from 'vue'
import { deepCopy, deepMerge } from './data'

it('copies and merges reactive records without touching them', () => {
  const widget = reactive({ style: { color: 'red', size: 1 }, items: [{ id: 1 }, { id: 2 }] })
  // The spread makes only the outer object plain; `style` and `items` are still reactive proxies
  // inside it.
  const copy = deepCopy({ ...widget })
  // Records merge key by key, so `color` stays, but a list replaces the old one whole.
  const merged = deepMerge(widget, { style: { size: 2 }, items: [{ id: 3 }] })
  copy.items[0]!.id = 9
  merged.style.color = 'blue'

  expect(merged).toEqual({ style: { color: 'blue', size: 2 }, items: [{ id: 3 }] })
  expect(widget).toEqual({ style: { color: 'red', size: 1 }, items: [{ id: 1 }, { id: 2 }] })
})
