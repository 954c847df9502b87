import { closeOthers, keepPages } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { afterEach } from './afterEach'
import { beforeEach } from './guardChain'
import { router } from './router'

router.beforeEach(beforeEach)
keepPages(router)
router.afterEach((to, _from, failure) => {
  if (failure) return
  // The choice of a store begins the visit anew.
  if (history.state.beginsAnew) void closeOthers(router)
  afterEach(to)
})
router.onError(error => {
  console.error(error)
  toast('页面加载失败，请稍后重试')
})

export { router }
