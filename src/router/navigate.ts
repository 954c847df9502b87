import type { RouteTarget } from '@/common/route'
import { deepCompare, isEmptyObject } from '@/common/data'
import { analyseWapPath } from '@/common/link'
import { targetOf } from '@/common/route'
import { alone, entriesBelow, isReturn } from '@/runtime/history'
import { currentRoute, pages } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { useDecorateStore } from '@/store/decorate'
import { useLoginStore } from '@/store/login'
import { useRootStore } from '@/store/root'
import { checkPluginRoute } from './checkPluginRoute'
import { HOME } from './home'
import { router } from './router'
import { openSpecialLink, WEB_PAGE } from './specialLinks'

/** A page, or any text that the shop's decorations lead to. */
export type Link = string | (RouteTarget & { type?: string })
type Kind = 'push' | 'replace' | 'replaceAll' | 'auto'

const REPEAT = 1000
const MOST_PAGES = 10
const LIVE_ROOM = '/pages/liver/liver'

let last = { call: '', at: 0 }
const forget = () => last.at = 0
// What failed can be tried again at once, and what was left can be opened again.
router.onError(forget)
router.beforeEach(() => void (isReturn() && forget()))

/** A double tap opens one page. */
function isRepeat(kind: Kind, link: Link) {
  const call = JSON.stringify([kind, link])
  if (call === last.call && Date.now() - last.at < REPEAT) return true
  last = { call, at: Date.now() }
  return false
}

async function allowed({ path }: RouteTarget) {
  const offered = await checkPluginRoute(path)
  if (!offered) toast('暂无权限')
  return offered
}

/** The page that a link leads to; null when it is refused, or was something else, which is done then. */
async function pageOf(link: Link, appId?: string): Promise<Required<RouteTarget> | null> {
  const target = analyseWapPath(link)
  if (typeof target === 'string') return openSpecialLink(target, appId)
  if (target.path !== LIVE_ROOM) return await allowed(target) ? target : null
  useRootStore().openLiver(target.query)
  return null
}

export async function push(link: Link) {
  const target = analyseWapPath(link)
  if (typeof target !== 'string' && !isRepeat('push', target)) await router.push(target)
}

export async function replace(link: Link, { appId }: { appId?: string } = {}) {
  const page = pages.at(-1)
  const target = await pageOf(link, appId)
  // The buyer may have left meanwhile what was to be replaced.
  if (target && pages.at(-1) === page && !isRepeat('replace', target)) await router.replace(target)
}

/** Closes every page and opens this one. */
export async function replaceAll(link: Link) {
  const target = analyseWapPath(link)
  if (typeof target !== 'string' && await allowed(target) && !isRepeat('replaceAll', target)) await router.push({ ...target, ...alone })
}

/** Follows a link in the way that fits: the call for nearly everything that can be tapped. */
export async function auto(link: Link, { appId }: { appId?: string } = {}) {
  const target = isRepeat('auto', link) ? null : await pageOf(link, appId)
  if (!target) return
  if (typeof link !== 'string' && link.type === 'customer_service') {
    const login = useLoginStore()
    if (!login.isLogin) login.setModal(true)
    return
  }

  const current = currentRoute()
  if (current?.path === target.path) {
    if (deepCompare(targetOf(current), target)) return
    await (current.meta.stacks ? router.push(target) : router.replace(target))
  }
  else if (useDecorateStore().isTabbarPage(target.path) && isEmptyObject(target.query)) {
    await router.push({ ...target, ...alone })
  }
  else {
    // From an outside page the buyer comes back to where the link was.
    await (pages.length >= MOST_PAGES && target.path !== WEB_PAGE ? router.replace(target) : router.push(target))
  }
}

/** Goes back; from the first page, home. */
export function back(steps = 1) {
  const below = entriesBelow()
  if (below <= 0) return router.replace(HOME)
  router.go(-Math.min(steps, below))
}
