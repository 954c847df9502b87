import { createRouter, createWebHistory } from 'vue-router'
import { home } from './home'
import { settle } from './settle'

const ELSEWHERE = 'elsewhere'

export const router = createRouter({
  history: createWebHistory(import.meta.env.BASE_URL),
  // The rules know pages by their exact paths.
  strict: true,
  sensitive: true,
  routes: [
    { path: '/', redirect: home.path },
    { name: 'home_index', path: home.path, meta: { ...home }, component: () => import('@/views/pages/index/index.vue') },
    { name: ELSEWHERE, path: '/:elsewhere(.*)*', meta: { bar: '页面不存在' }, component: () => import('@/runtime/UnknownPage.vue') },
  ],
})

let learning: Promise<void> | undefined
let learned = false

/** The table of all pages comes when the first of them is wanted, or when home has been drawn. */
export function learnPages() {
  return learning ??= import('./records').then(({ records }) => {
    records.forEach(record => router.addRoute(record))
    learned = true
  })
}

router.beforeEach(async to => {
  if (to.name !== ELSEWHERE || learned) return
  await learnPages()
  return settle({ path: to.path, query: to.query })
})
