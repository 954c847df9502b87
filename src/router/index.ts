import { closeCover } from '@/runtime/backKey'
import { keepPages } from '@/runtime/history'
import { afterEach } from './afterEach'
import { beforeEach } from './guardChain'
import { offerReload } from './offerReload'
import { router } from './router'

keepPages(router)
router.beforeEach(closeCover)
router.beforeEach(beforeEach)
router.afterEach((to, _from, failure) => {
  if (!failure) afterEach(to)
})
router.onError((error, to) => offerReload(error, router.resolve(to).href))

export { router }
