import type { RouteRecordRaw } from 'vue-router'
import type { PageFile } from '@/runtime/pageRecord'
import { OFFLINE_PAGE } from './guardChain'
import LatePage from './LatePage.vue'
import { pageTable } from './pageTable'

// A page's file stands at its address.
const views = import.meta.glob<PageFile>(['../views/**/*.vue', '!**/components/**'])
const emptyPage = () => import('@/runtime/EmptyPage.vue')

/** Brings what draws the page. */
export const fileOf = (path: string) => views[`../views${path}.vue`] ?? emptyPage

/** What the router has to know of the page at this address. */
export function recordOf(path: string): RouteRecordRaw | undefined {
  const [name, page] = Object.entries(pageTable).find(([, page]) => page.path === path) ?? []
  if (!page) return
  const file = fileOf(path)
  // Without a network, the page that says so opens only if it is there already.
  return { name, path, meta: { ...page, file }, component: path === OFFLINE_PAGE ? file : LatePage }
}
