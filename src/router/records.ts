import type { RouteRecordRaw } from 'vue-router'
import type { PageRecord } from '@/runtime/pageRecord'
import { pageGuards } from './pageGuards'
import { pageTable } from './pageTable'

// A page's file stands at its address.
const views = import.meta.glob<{ default: object }>(['../views/**/*.vue', '!**/components/**'])
const emptyPage = () => import('@/runtime/EmptyPage.vue')

/** What the router has to know of the page at this address. */
export function recordOf(path: string): RouteRecordRaw | undefined {
  const [name, page] = Object.entries<PageRecord>(pageTable).find(([, page]) => page.path === path) ?? []
  if (name && page) {
    return {
      name,
      path,
      meta: { ...page },
      component: views[`../views${path}.vue`] ?? emptyPage,
      beforeEnter: pageGuards[name] ?? [],
    }
  }
}
