/*
 * Wires the guards into the router before it is exported. Guards run in the order they are added,
 * so closeCover comes before the decision about the page.
 */
import { nextPaint } from '@/platform/nextPaint'
import { closeCover } from '@/runtime/backKey'
import { keepPages } from '@/runtime/history'
import { beforeEach } from './guardChain'
import { offerReload } from './offerReload'
import { router } from './router'

keepPages(router)
router.beforeEach(closeCover)
router.beforeEach(beforeEach)
router.afterEach(async (to, _from, failure) => {
  // A navigation that was stopped has no follow-up.
  if (failure) return
  await nextPaint()
  const { afterEach } = await import('./afterEach')
  afterEach(to)
})
router.onError((error, to) => offerReload(error, router.resolve(to).href))

export { router }
