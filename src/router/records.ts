import type { RouteRecordRaw } from 'vue-router'
import type { PageRecord } from '@/runtime/pageRecord'
import { home } from './home'
import { pageGuards } from './pageGuards'
import { pageTable } from './pageTable'

// A page's file stands at its address.
const views = import.meta.glob<{ default: object }>(['../views/**/*.vue', '!**/components/**'])
const emptyPage = () => import('@/runtime/EmptyPage.vue')

/** Every page but home. */
export const records: RouteRecordRaw[] = Object.entries<PageRecord>(pageTable)
  .filter(([, page]) => page !== home)
  .map(([name, page]) => ({
    name,
    path: page.path,
    meta: { ...page },
    component: views[`../views${page.path}.vue`] ?? emptyPage,
    beforeEnter: pageGuards[name] ?? [],
  }))
