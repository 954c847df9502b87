import type { RouteMeta } from 'vue-router'
import { createRouter, createWebHistory } from 'vue-router'
import { firstPages, HOME } from './home'
import LatePage from './LatePage.vue'
import { settle } from './settle'

const ELSEWHERE = 'elsewhere'

const { home_index: home, ...nextPages } = firstPages
const nextRoutes = Object.entries(nextPages).map(([name, page]) => {
  const file = async () => (await import('./records')).fileOf(page.path)()
  return { name, path: page.path, meta: { ...page, file }, component: LatePage }
})

export const router = createRouter({
  history: createWebHistory(import.meta.env.BASE_URL),
  // The rules know pages by their exact paths.
  strict: true,
  sensitive: true,
  routes: [
    { path: '/', redirect: HOME },
    { name: 'home_index', path: HOME, meta: { ...home }, component: () => import('@/views/pages/index/index.vue') },
    ...nextRoutes,
    { name: ELSEWHERE, path: '/:elsewhere(.*)*', meta: { bar: '页面不存在' }, component: () => import('@/runtime/UnknownPage.vue') },
  ],
})

/** The page's row of the table, or nothing for an address that is none. The table of all pages isn't needed for home. */
export async function learnPage(path: string): Promise<RouteMeta | undefined> {
  const { name, meta } = router.resolve({ path })
  if (name !== ELSEWHERE) return meta
  const { recordOf } = await import('./records')
  const record = recordOf(path)
  if (record) router.addRoute(record)
  return record?.meta
}

router.beforeEach(async to => {
  if (to.name === ELSEWHERE && await learnPage(to.path)) return settle({ path: to.path, query: to.query })
})
