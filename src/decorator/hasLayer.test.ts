import { expect, it } from 'vitest'
import { hasLayer } from './hasLayer'

it.each([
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
  expect(hasLayer({ path, query }, urls.map(url => ({ url, show: '1' })))).toBe(shown)
})

it('leaves goods pages without buttons when the shop switched them off', () => {
  expect(hasLayer({ path: '/pagesGoods/detail/index', query: {} }, [{ url: '/pagesGoods/detail/index', show: 0 }])).toBe(false)
})
