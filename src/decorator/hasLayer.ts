import type { RouteLocationNormalizedLoaded } from 'vue-router'
import type { LayerGroup } from '@/store/readSettings'
import { same } from '@/common/value'

const GOODS = '/pagesGoods/detail/index'
const ORDERS = '/pagesOrder/list'

/** Of these the shop lists single tabs or pages, by a parameter of their query. */
const parameters: Partial<Record<string, string>> = {
  '/pagesMember/coupon/list/index': 'tabIndex',
  '/pagesMember/detail/index': 'page',
  '/pagesCustom/index/index': 'pageId',
  [ORDERS]: 'status',
}

/** Nothing lies over what is being read. */
const ARTICLE = '/pagesArticle/detail/index'

/** Whether the shop wants its floating buttons on a page. */
export function hasLayer({ path, query }: Pick<RouteLocationNormalizedLoaded, 'path' | 'query'>, pages: LayerGroup['pages'] = []) {
  if ([GOODS, '/pagesCreditShop/detail'].includes(path)) return pages.some(({ url, show }) => url === GOODS && same(show, 1))
  if (path === ARTICLE) return false
  const parameter = parameters[path]
  const value = parameter && query[parameter]
  const listed = (url: string) => pages.some(page => page.url === url)
  // The plain list of orders is that of all orders.
  return (listed(path) && (path !== ORDERS || !value || value === 'all')) || listed(`${path}?${parameter}=${value}`)
}
