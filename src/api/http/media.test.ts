import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, it } from 'vitest'
import { config } from '@/settings'
import { useSettingStore } from '@/store/setting'
import { media, richMedia, staticImg, themeImg, toMobileRichText } from './media'

const { attachment_url, public_url, wap_dist_url } = config

beforeEach(() => setActivePinia(createPinia()))

it.each([
  ['a.png', `${attachment_url}a.png`],
  ['/a.png', `${public_url}a.png`],
  ['https://a.cn/a.png', 'https://a.cn/a.png'],
  ['blob:1', 'blob:1'],
  [{ type: 'local', path: 'a.png' }, `${attachment_url}a.png`],
  ['', `${attachment_url}none.png`],
  [undefined, `${attachment_url}none.png`],
])('%o is found at %s', (medium, address) => {
  expect(media(medium, 'none.png')).toBe(address)
})

it('asks the shop\'s own storage for smaller pictures, not for smaller videos', () => {
  useSettingStore().shopStorage = { attachmentUrl: 'https://own.cn/', attachmentSuffix: 'w=700' }
  expect(media('a.png')).toBe('https://own.cn/a.png?w=700')
  expect(media('a.mp4', '', 'video')).toBe('https://own.cn/a.mp4')
})

it('gives the pictures in HTML their addresses, and nothing else', () => {
  expect(richMedia('<p data-src="x">src="y"<IMG alt="" data-src="z" src=\'a.png\'></p>'))
    .toBe(`<p data-src="x">src="y"<IMG alt="" data-src="z" src='${attachment_url}a.png'></p>`)
})

it('fits the lengths of HTML to the phone', () => {
  expect(toMobileRichText('<table style="width:750px"><td style="font-size:7.5px">14px</td></table>'))
    .toBe('<table style="width:100cqw;table-layout:fixed;"><td style="font-size:1cqw">14px</td></table>')
})

it('knows the theme\'s own drawing', () => {
  expect(themeImg('a.png')).toBe(staticImg('a.png'))
  useSettingStore().theme_color = 'pink'
  expect(themeImg('a.png')).toBe(`${wap_dist_url}a_pink.png`)
})
