/*
 * Feeds partial answers to the settings reader and checks its fallbacks, the dropped secret and
 * the picture suffix.
 */
import { expect, it } from 'vitest'
import { readSettings } from './readSettings'

it('a field that is no JSON counts as empty, and the others are read', () => {
  const shop = readSettings({ suspension_button_setting: '{broken', sysset: { hot_keywords: '' }, shop_type: '20', plugins: '' })
  expect(shop).toMatchObject({ layerGroup: {}, hotKeywords: [], is_merchant: true, pluginsPerms: {} })
})

it('the secret of the outside shop is dropped on arrival', () => {
  const ec = { appid: 'a', sph_id: 's', app_secret: 'hidden' }
  // Searches the whole result as text, so a copy under any key would show.
  expect(JSON.stringify(readSettings({ ec }))).not.toContain('hidden')
})

// Compression is on in each row; the suffix also needs model 20 and a type other than "local",
// which just the second row has.
it.each([
  ['local', '20', ''],
  ['oss', '20', 'x-oss-process=style/small'],
  ['oss', '10', ''],
])('pictures in %s storage of model %s are asked for with "%s"', (type, storage_model, attachmentSuffix) => {
  const rule = { image_compression: '1', image_compression_rule: { rule: 'x-oss-process=style/small' } }
  expect(readSettings({ storage: { type, storage_model, [type]: rule } }).shopStorage.attachmentSuffix).toBe(attachmentSuffix)
})
