/*
 * Checks how links, scenes and addresses are taken apart and put together again. The cases turn on
 * when decoding happens: page queries are decoded once, scenes and JSON parameters until nothing
 * changes, and the parts of an address not at all.
 */
import { describe, expect, it } from 'vitest'
import { addQueryParams, analyseWapPath, createQueryParams, decodeJSON, getQueryParams, readScene } from './link'

/**
 * Encodes the text `times` times over, the percent signs of earlier rounds included.
 */
const encoded = (text: string, times: number): string => times ? encoded(encodeURIComponent(text), times - 1) : text

describe('a link in the shop\'s decorations', () => {
  // A value runs on past its first "=", so an address that was never encoded stays whole. "100%"
  // can't be decoded and is kept as written.
  it.each([
    ['/pagesGoods/detail/index?goods_id=5', '/pagesGoods/detail/index', { goods_id: '5' }],
    ['/pagesOthers/webview?link=https%3A%2F%2Fa.cn%2F%3Fb%3D1%26c%3D2', '/pagesOthers/webview', { link: 'https://a.cn/?b=1&c=2' }],
    ['/pagesOthers/webview?link=https://a.cn/?tel:=1', '/pagesOthers/webview', { link: 'https://a.cn/?tel:=1' }],
    ['/pagesGoods/goodList/index?keywords=100%', '/pagesGoods/goodList/index', { keywords: '100%' }],
  ])('%s leads to a page', (link, path, query) => {
    expect(analyseWapPath(link)).toEqual({ path, query })
  })

  // Only a leading slash makes a text a page; without one it comes back unchanged.
  it.each(['tel:0571-8888', 'https://a.cn/b?c=1', 'wxapp:pages/index', ''])('"%s" leads elsewhere', link => {
    expect(analyseWapPath(link)).toBe(link)
  })

  it('gives way to the query that stands beside its path', () => {
    expect(analyseWapPath({ path: '/a?b=1&c=1', query: { c: '2' } })).toEqual({ path: '/a', query: { b: '1', c: '2' } })
  })
})

// Encoding hides "&" and "=" too, so a scene is decoded fully before it is split. "%E4%B8" breaks
// off within a character, fails to decode and becomes a name without a value.
it.each([
  ['inviter_id=7&ird=8', { inviter_id: '7', ird: '8' }],
  [encoded('my_id=7&id=8', 4), { my_id: '7', id: '8' }],
  ['%E4%B8', { '%E4%B8': '' }],
  ['', {}],
])('the scene "%s" is read', (scene, pairs) => {
  expect(readScene(scene)).toEqual(pairs)
})

// JSON is tried before each round of decoding, so the "%" in the title survives once the text
// parses. "7" parses but is no record, and decoding doesn't change it, which ends in an empty one.
it('reads a record from a parameter that was encoded several times over, or not at all', () => {
  const record = { inviter_id: 7, title: '100%' }
  expect([0, 1, 3].map(times => decodeJSON(encoded(JSON.stringify(record), times)))).toEqual([record, record, record])
  expect(['', '7', '%E4%B8', '{'].map(decodeJSON)).toEqual([{}, {}, {}, {}])
})

// "&", "=", "?" and "#" would each cut the link short if they weren't encoded.
it('keeps what a value holds in the value', () => {
  const query = { keywords: 'A&page=9', back: '/a?b=c#d' }
  expect(analyseWapPath(`/a?${createQueryParams(query)}`)).toEqual({ path: '/a', query })
})

// An added parameter replaces one of its name, y=1 becoming y=2, while "%26" is decoded and
// encoded again so that it doesn't split x. With `inHash` the query goes behind the hash's page
// instead of before the "#".
it.each([
  ['/p?x=1#/q', { y: 2 }, false, '/p?x=1&y=2#/q'],
  ['/p?x=a%26b&y=1', { y: 2 }, false, '/p?x=a%26b&y=2'],
  ['/p#/q?z=3', { y: 2 }, true, '/p#/q?z=3&y=2'],
  ['/p', {}, false, '/p'],
])('%s with %o more', (address, added, inHash, result) => {
  expect(addQueryParams(address, added, inHash)).toBe(result)
})

// `path` reaches up to the "#" and includes the query; `pathname` has neither host nor query.
// Decoding would turn the secret's "%2B" into "+", which then couldn't be told from the one
// already there.
it('takes an address apart and leaves the secret of a scanned code as it is', () => {
  expect(getQueryParams('https://a.cn/wap/card?card_no=1&qrcode_secret=a%2Bb+c==#/q?z=3')).toEqual({
    href: 'https://a.cn/wap/card?card_no=1&qrcode_secret=a%2Bb+c==#/q?z=3',
    host: 'https://a.cn',
    path: 'https://a.cn/wap/card?card_no=1&qrcode_secret=a%2Bb+c==',
    pathname: '/wap/card',
    search: 'card_no=1&qrcode_secret=a%2Bb+c==',
    query: { card_no: '1', qrcode_secret: 'a%2Bb+c==' },
    hash: '#/q?z=3',
    hashQuery: { z: '3' },
  })
})
