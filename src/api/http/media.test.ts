/*
 * Checks which addresses `media` and `richMedia` build from a path, the configured hosts and the
 * shop's own storage.
 */
import { afterEach, expect, it } from 'vitest'
import { config } from '@/settings'
import { media, richMedia, shopStorage } from './media'

const { attachment_url, public_url } = config

// `shopStorage` is one object shared by the whole module, so a test that fills it would change the
// addresses in the next one.
afterEach(() => void Object.assign(shopStorage, { attachmentUrl: '', attachmentSuffix: '' }))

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
  Object.assign(shopStorage, { attachmentUrl: 'https://own.cn/', attachmentSuffix: 'w=700' })
  expect(media('a.png')).toBe('https://own.cn/a.png?w=700')
  expect(media('a.mp4', '', 'video')).toBe('https://own.cn/a.mp4')
})

// Only a `src` after a space inside an `img` tag is replaced; `data-src`, plain text and the kind
// of quote stay.
it('gives the pictures in HTML their addresses, and nothing else', () => {
  expect(richMedia('<p data-src="x">src="y"<IMG alt="" data-src="z" src=\'a.png\'></p>'))
    .toBe(`<p data-src="x">src="y"<IMG alt="" data-src="z" src='${attachment_url}a.png'></p>`)
})
