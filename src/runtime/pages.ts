import type { InjectionKey } from 'vue'
import type { RouteLocationNormalizedLoaded } from 'vue-router'
import type { Bar } from './bar'
import { inject, onMounted, onUnmounted, reactive, shallowReactive } from 'vue'
import { barOf } from './bar'

interface Moments {
  show: () => unknown
  hide: () => unknown
  reachBottom: () => unknown
  scroll: (top: number) => unknown
  /** The indicator stays until the listener's promise settles. */
  pullDown: () => unknown
}
type Moment = keyof Moments
type Listeners = { [M in Moment]: Set<Moments[M]> }

/** What a page passes on of itself. The shop has words, a picture and a link for what is missing or empty. */
export interface Shared {
  title?: string
  desc?: string
  /** Of the shop's files. */
  image?: string
  path?: string
  /** In place of the page's own. */
  query?: RouteLocationNormalizedLoaded['query']
}

export interface OpenPage {
  key: number
  /** Its place in the browser's history. */
  position: number
  route: RouteLocationNormalizedLoaded
  bar: Bar
  listeners: Listeners
  /** The element that scrolls, once it is there. */
  scroller: HTMLElement | null
  shared: () => Shared
}

/** The open pages, the one that the buyer sees last. Those beneath it stay alive. */
export const pages = shallowReactive<OpenPage[]>([])
export const pageKey: InjectionKey<OpenPage> = Symbol('page')

export const topPage = () => pages.at(-1)
export const currentRoute = () => topPage()?.route

export function tell<M extends Moment>(page: OpenPage | undefined, moment: M, ...told: Parameters<Moments[M]>) {
  return Promise.all(Array.from(page?.listeners[moment] ?? [], listener => (listener as (...told: unknown[]) => unknown)(...told)))
}

let opened = 0

export function newPage(route: RouteLocationNormalizedLoaded, position: number): OpenPage {
  return shallowReactive<OpenPage>({
    key: opened++,
    position,
    route,
    bar: reactive(barOf(route.meta)),
    listeners: { show: new Set(), hide: new Set(), reachBottom: new Set(), scroll: new Set(), pullDown: new Set() },
    scroller: null,
    shared: () => ({}),
  })
}

export function pageIsDrawn(page: OpenPage, scroller: HTMLElement) {
  page.scroller = scroller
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

/** Says what the page passes on of itself, at the moment when the buyer does it. */
export function onShare(shared: () => Shared) {
  useOpenPage().shared = shared
}
