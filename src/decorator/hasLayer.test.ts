/*
 * Checks `hasLayer` against the app's own route records, so a case fails as well when the `layer`
 * of a route changes.
 */
import type { LocationQuery } from 'vue-router'
import { expect, it } from 'vitest'
import { recordOf } from '@/router/records'
import { hasLayer } from './hasLayer'

/**
 * The path must have a route record with meta; the `!` marks would let a missing one through to an
 * error.
 */
const page = (path: string, query: LocationQuery = {}) => ({ query, meta: recordOf(path)!.meta! })

// Page ids 1 and 12 show that a query value must match as a whole, not by its beginning.
it.each<[string, LocationQuery, string[], boolean]>([
  ['/pages/index/index', {}, ['/pages/index/index'], true],
  ['/pagesCart/index', {}, ['/pages/index/index'], false],
  ['/pagesCustom/index/index', { pageId: '12' }, ['/pagesCustom/index/index?pageId=12'], true],
  ['/pagesCustom/index/index', { pageId: '1' }, ['/pagesCustom/index/index?pageId=12'], false],
  ['/pagesOrder/list', { status: 'all' }, ['/pagesOrder/list'], true],
  ['/pagesOrder/list', { status: '0' }, ['/pagesOrder/list'], false],
  ['/pagesOrder/list', { status: '0' }, ['/pagesOrder/list?status=0'], true],
  ['/pagesArticle/detail/index', {}, ['/pagesArticle/detail/index'], false],
  ['/pagesCreditShop/detail', {}, ['/pagesGoods/detail/index'], true],
])('%s %o with %o', (path, query, urls, shown) => {
  expect(hasLayer(page(path, query), urls.map(url => ({ url, show: true })))).toBe(shown)
})

// Being listed isn't enough for a goods page: its entry must have `show` on too.
it('leaves goods pages without buttons when the shop switched them off', () => {
  expect(hasLayer(page('/pagesGoods/detail/index'), [{ url: '/pagesGoods/detail/index', show: false }])).toBe(false)
})
