import type { RouteRecordRaw } from 'vue-router'
import type { PageRecord } from '@/runtime/pageRecord'
import { pageGuards } from './pageGuards'
import { pageTable } from './pageTable'

// A page's file stands at its address.
const views = import.meta.glob<{ default: object }>(['../views/**/*.vue', '!**/components/**'])
const emptyPage = () => import('@/runtime/EmptyPage.vue')

export const HOME = pageTable.home_index.path

export const records: RouteRecordRaw[] = [
  ...Object.entries<PageRecord>(pageTable).map(([name, page]) => ({
    name,
    path: page.path,
    alias: page.path === HOME ? '/' : [],
    meta: { ...page },
    component: views[`../views${page.path}.vue`] ?? emptyPage,
    beforeEnter: pageGuards[name] ?? [],
  })),
  { path: '/:unknown(.*)*', meta: { bar: '页面不存在' }, component: () => import('@/runtime/UnknownPage.vue') },
]
