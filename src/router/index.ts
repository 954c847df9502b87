import { networkType } from '@/platform/network'
import { closeCover } from '@/runtime/backKey'
import { ask } from '@/runtime/dialog'
import { keepPages } from '@/runtime/history'
import { topPage } from '@/runtime/pages'
import { report } from '@/runtime/report'
import { afterEach } from './afterEach'
import { beforeEach } from './guardChain'
import { router } from './router'

keepPages(router)
router.beforeEach(closeCover)
router.beforeEach(beforeEach)
router.afterEach((to, _from, failure) => {
  if (!failure) afterEach(to)
})
// Above all when a newer version of the app has taken the place of the page's file.
router.onError(async (error, to) => {
  report(error)
  // Loading again would lose the page that is there.
  if (networkType() === 'none' && topPage()) return
  const again = await ask({ text: '页面加载失败', okText: '重新加载', cancelText: topPage() ? '取消' : '' })
  if (again) location.assign(router.resolve(to).href)
})

export { router }
