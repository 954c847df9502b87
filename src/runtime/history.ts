import type { Router } from 'vue-router'
import { inThisRun } from '@/platform/storage'
import { newPage, pages, tell, topPage } from './pages'

const positionNow = () => Number(history.state?.position ?? 0)

/** The history entry with which the app began; a reload in between doesn't change it. A link may show the app inside itself. */
const ROOT = globalThis.parent === globalThis.window ? 'root-position' : 'framed-root-position'
/** How many entries of the app's own lie below this one. */
export const entriesBelow = (position = positionNow()) => position - Number(inThisRun.read(ROOT) ?? position)

/** True while the browser is ahead of the app: at the start, and when the buyer goes back or forward. */
export const hasMoved = () => topPage()?.position !== positionNow()
/** True while the browser goes back to a page that is still open. */
export const isReturn = () => hasMoved() && pages.some(page => page.position === positionNow())

/** Goes with a target that shall be the only open page, and a new one even when it is open already. */
export const alone = { replace: true, force: true, state: { alone: true } }

const PATIENCE = 3000

/** Leaves the top page alone in the list and in the browser's history. */
async function closeOthers({ options: { history } }: Router) {
  const top = topPage()!
  const below = entriesBelow()
  pages.splice(0, pages.length - 1)
  if (below <= 0) return
  const arrived = new Promise(resolve => window.addEventListener('popstate', resolve, { once: true }))
  history.go(-below, false)
  // The browser may stop at a place where the buyer went inside a frame, and say nothing: then the app starts anew.
  const heldUp = setTimeout(() => {
    window.history.replaceState(null, '', history.createHref(top.route.fullPath))
    location.reload()
  }, PATIENCE)
  await arrived
  clearTimeout(heldUp)
  history.replace(top.route.fullPath)
  top.position = positionNow()
}

/** Keeps the open pages in step with the router, which numbers the browser's history entries. */
export function keepPages(router: Router) {
  // The router follows the browser only once the first page is there.
  window.addEventListener('popstate', () => pages.length || location.reload())

  let closing: Promise<void> | undefined
  // The next page waits until the browser's history is in order.
  router.beforeEach(() => closing)
  router.afterEach((route, _from, failure) => {
    if (failure) return
    const position = positionNow()
    if (history.state?.back === null) inThisRun.write(ROOT, position)
    const seen = topPage()
    while (pages.length && topPage()!.position > position) pages.pop()

    const top = topPage()
    if (top?.position === position && top !== seen) return void tell(top, 'show')
    if (top?.position === position) pages.pop()
    else void tell(top, 'hide')
    pages.push(newPage(route, position))
    if (history.state?.alone) closing = closeOthers(router)
  })
}
