/*
 * Checks which link hotLink picks for the buyer's city, and when it gives none or leaves the
 * point's own.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, it } from 'vitest'
import { useLocationStore } from '@/store/location'
import { useSettingStore } from '@/store/setting'
import { hotLink } from './hotLink'

// A fresh Pinia for each case keeps the settings and city of one from reaching the next.
beforeEach(() => setActivePinia(createPinia()))

const ofCity = { selectedAddress: ['浙江省', '杭州市'], url: '/hangzhou' }
const other = { is_default: '1', url: '/other', wxappid: 'wx1' }

it.each([
  ['the city\'s own link', '杭州市', [other, ofCity], '/hangzhou'],
  ['the link for the other cities', '宁波市', [ofCity, other], '/other'],
  ['nothing, when that one needs a mini program and has none', '宁波市', [ofCity, { ...other, wxappid: '' }], undefined],
  ['its only link, when the buyer is nowhere', '', [ofCity, other], '/all'],
])('a part of a picture has %s', (_, city, cityWxAppData, linkurl) => {
  useSettingStore().systemSetting.shop_type = 20
  // An empty city leaves the list empty, so hotLink finds no province and returns the point itself
  // with '/all'.
  useLocationStore().showCity = city ? [{ name: '浙江省', code: '' }, { name: city, code: '' }] : []
  expect(hotLink({ tbname: 'city', linkurl: '/all', cityWxAppData })?.linkurl).toBe(linkurl)
})
