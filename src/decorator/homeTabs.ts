import type { DecoratedPage } from './decoratedPage'
import type { LinkEntry } from '@/api/records/links'
import { PAGE_TYPE_DIY } from '@/api/records/decoration'
import { analyseWapPath } from '@/common/link'
import { topPage } from '@/runtime/pages'
import { isNotice } from './createPageList'
import { decoratedPage } from './decoratedPage'

/** The page that an entry of the top menu shows inside the home page: its id, "" for the home page itself, null when it leads elsewhere. */
export function tabPageOf({ linkurl = '' }: LinkEntry): string | null {
  const target = analyseWapPath(linkurl)
  if (typeof target === 'string') return null
  return target.query.pageId ?? (target.path === '/pages/index/index' ? '' : null)
}

export const topmenuOf = (home: DecoratedPage): LinkEntry[] => home.top.find(({ id }) => id === 'topmenu')?.data ?? []

/** A tab stays as the buyer left it; what could not be shown is asked for again. */
export function openTab(home: DecoratedPage, id: string) {
  const opened = home.tabs.find(({ request }) => request.id === id)
  const tab = opened ?? decoratedPage({ type: PAGE_TYPE_DIY, id, isTab: true })
  if (!opened) home.tabs = [...home.tabs, tab]
  if (!opened || isNotice(tab.body[0])) void tab.load()
  return tab
}

/** Shows what an entry of the top menu leads to. The first, or one that is none, is the home page's own content. */
export function turnTab(home: DecoratedPage, index: number) {
  const current = Math.max(index, 0)
  const id = current && tabPageOf(topmenuOf(home)[current] ?? {})
  home.tab = id ? openTab(home, id) : undefined
  home.setPageInfo({ topmenu: { params: { current } } })
  topPage()?.scroller?.scrollTo(0, 0)
}
