/*
 * Decides from a route's `layer` and the shop's list of pages whether the floating buttons show.
 */
import type { RouteLocationNormalizedLoaded } from 'vue-router'
import type { SystemSetting } from '@/api/records/settings'

const GOODS = '/pagesGoods/detail/index'

type Listed = SystemSetting['suspension_button_setting']['pages']

/** Whether the shop wants its floating buttons on a page. */
export function hasLayer({ query, meta: { path, layer } }: Pick<RouteLocationNormalizedLoaded, 'query' | 'meta'>, pages: Listed) {
  const listed = (url?: string) => pages.some(page => page.url === url)
  if (layer === 'never') return false
  if (layer === 'goods') return pages.some(({ url, show }) => url === GOODS && show)
  if (!layer) return listed(path)
  const { by, plain } = layer
  const value = query[by]
  // The bare path also covers a missing value or the `plain` one: with `plain` "all", status=0
  // needs an entry of its own.
  return listed(`${path}?${by}=${value}`) || (listed(path) && (!plain || !value || value === plain))
}
