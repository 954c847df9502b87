/*
 * Runs the readers of `systemSetting` on answers with broken, empty or surplus parts and checks
 * the values that come out instead.
 */
import { expect, it } from 'vitest'
import { record } from '@/common/read'
import { systemSetting } from './settings'

const readSettings = record(systemSetting)

// "3", "null" and the lone object are valid JSON but no lists, so they end as an empty list just
// like the broken text.
it.each(['{broken', '', '3', 'null', '{"name":"茶"}'])('a field with "%s" for a list counts as empty, and the others are read', hot_keywords => {
  expect(readSettings({ sysset: { hot_keywords }, shop_type: '20', plugins: '' })).toMatchObject({ sysset: { hot_keywords: [] }, shop_type: 20, plugins: {} })
})

it('a part that the shop never set is as if it were missing', () => {
  expect(readSettings({ storage: null, trade: null, registry_settings: null, share: null })).toEqual(readSettings({}))
})

it('the secret of the outside shop is dropped on arrival', () => {
  const ec = { appid: 'a', sph_id: 's', app_secret: 'hidden' }
  expect(JSON.stringify(readSettings({ ec }))).not.toContain('hidden')
})

// The rule stands under the computed key `[type]` because the reader looks it up by the storage's
// type. Only model 20 with a type other than "local" passes it on; "oss" with model 10 gives an
// empty suffix.
it.each([
  ['local', '20', ''],
  ['oss', '20', 'x-oss-process=style/small'],
  ['oss', '10', ''],
])('pictures in %s storage of model %s are asked for with "%s"', (type, storage_model, suffix) => {
  const rule = { image_compression: '1', image_compression_rule: { rule: 'x-oss-process=style/small' } }
  expect(readSettings({ storage: { type, storage_model, [type]: rule } }).storage.suffix).toBe(suffix)
})
