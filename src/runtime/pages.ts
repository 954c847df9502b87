import type { InjectionKey } from 'vue'
import type { RouteLocationNormalizedLoaded, Router } from 'vue-router'
import type { Bar } from './bar'
import { inject, onMounted, onUnmounted, reactive, shallowReactive } from 'vue'
import { sessionStorage } from '@/platform/storage'
import { barOf } from './bar'

interface Moments {
  show: () => unknown
  hide: () => unknown
  reachBottom: () => unknown
  scroll: (top: number) => unknown
  /** The indicator stays until the listener's promise settles. */
  pullDown: () => unknown
  /** The buyer passes the page on. */
  share: () => unknown
}
type Moment = keyof Moments
type Listeners = { [M in Moment]: Set<Moments[M]> }

export interface OpenPage {
  key: number
  /** Its place in the browser's history. */
  position: number
  route: RouteLocationNormalizedLoaded
  bar: Bar
  listeners: Listeners
  /** The element that scrolls, once it is there. */
  scroller: HTMLElement | null
  /** Opens the login box when the server asks for a login; a few pages don't want it. */
  asksLogin: boolean
  /** Leads to the phone-binding page when the server asks for a phone; so too. */
  asksPhone: boolean
}

/** The open pages, the one that the buyer sees last. Those beneath it stay alive. */
export const pages = shallowReactive<OpenPage[]>([])
export const pageKey: InjectionKey<OpenPage> = Symbol('page')

export const topPage = () => pages.at(-1)
export const currentRoute = () => topPage()?.route

export function tell<M extends Moment>(page: OpenPage | undefined, moment: M, ...told: Parameters<Moments[M]>) {
  return Promise.all(Array.from(page?.listeners[moment] ?? [], listener => (listener as (...told: unknown[]) => unknown)(...told)))
}

const positionNow = () => Number(history.state?.position ?? 0)

/** The history entry with which the app began; a reload in between doesn't change it. */
const ROOT = 'root-position'
const rootPosition = () => Number(sessionStorage.getItem(ROOT) ?? positionNow())
export const isFirstEntry = (position = positionNow()) => position <= rootPosition()

/** True while the browser goes back to a page that is still open. */
export function isReturn() {
  const position = positionNow()
  return topPage()?.position !== position && pages.some(page => page.position === position)
}

let opened = 0

function openPage(route: RouteLocationNormalizedLoaded, position: number): OpenPage {
  return shallowReactive<OpenPage>({
    key: opened++,
    position,
    route,
    bar: reactive(barOf(route.meta)),
    listeners: { show: new Set(), hide: new Set(), reachBottom: new Set(), scroll: new Set(), pullDown: new Set(), share: new Set() },
    scroller: null,
    asksLogin: true,
    asksPhone: true,
  })
}

export function pageIsDrawn(page: OpenPage, scroller: HTMLElement) {
  page.scroller = scroller
}

/** Keeps the list in step with the router, which numbers its history entries. */
export function keepPages(router: Router) {
  router.afterEach((route, _from, failure) => {
    if (failure) return
    const position = positionNow()
    if (history.state?.back === null) sessionStorage.setItem(ROOT, position)
    const seen = topPage()
    while (pages.length && topPage()!.position > position) pages.pop()

    const top = topPage()
    if (top?.position === position && top !== seen) return void tell(top, 'show')
    if (top?.position === position) pages.pop()
    else void tell(seen, 'hide')
    pages.push(openPage(route, position))
  })
}

/** Leaves the top page alone in the list and in the browser's history. */
export async function closeOthers(router: Router) {
  const top = topPage()
  const below = positionNow() - rootPosition()
  if (!top) return
  pages.splice(0, pages.length - 1)
  if (below <= 0) return
  const { fullPath } = top.route
  const moved = new Promise(resolve => window.addEventListener('popstate', resolve, { once: true }))
  router.options.history.go(-below, false)
  await moved
  router.options.history.replace(fullPath)
  top.position = positionNow()
}

export function useOpenPage() {
  const page = inject(pageKey)
  if (!page) throw new Error('Only what stands in a page can ask for it')
  return page
}

function listen<M extends Moment>(moment: M, listener: Moments[M]) {
  const { listeners } = useOpenPage()
  listeners[moment].add(listener)
  onUnmounted(() => listeners[moment].delete(listener))
}

/** Runs when the page comes into view: when it opens, and each time the pages above it have closed. */
export function onPageShow(listener: () => unknown) {
  onMounted(listener)
  listen('show', listener)
}
export const onPageHide = (listener: () => unknown) => listen('hide', listener)
export const onReachBottom = (listener: () => unknown) => listen('reachBottom', listener)
export const onPageScroll = (listener: (top: number) => unknown) => listen('scroll', listener)
export const onPullDownRefresh = (listener: () => unknown) => listen('pullDown', listener)
export const onShare = (listener: () => unknown) => listen('share', listener)
