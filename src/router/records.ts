import type { RouteRecordRaw } from 'vue-router'
import { pageTable } from './pageTable'

// A page's file stands at its address.
const views = import.meta.glob<{ default: object }>(['../views/**/*.vue', '!**/components/**'])
const emptyPage = () => import('@/runtime/EmptyPage.vue')

/** What the router has to know of the page at this address. */
export function recordOf(path: string): RouteRecordRaw | undefined {
  const [name, page] = Object.entries(pageTable).find(([, page]) => page.path === path) ?? []
  return page && { name, path, meta: { ...page }, component: views[`../views${path}.vue`] ?? emptyPage }
}
