import type { PageLists } from './createPageList'
import type { DecorationRequest } from './fetchDecoration'
import type { BottomMenu, PageSettings, Widget } from '@/api/records/decoration'
import { shallowReactive } from 'vue'
import { pageSettings } from '@/api/records/decoration'
import { toast } from '@/runtime/toast'
import { useLoginStore } from '@/store/login'
import { createPageList, isNotice, noticeWidget, splitPageList } from './createPageList'
import { customPageViewPerm } from './customPageViewPerm'
import { fetchDecoration } from './fetchDecoration'
import { isClosed, NO_BROWSE_PERM_CODE, noticeOf } from './pageNotice'
import { widgetTable } from './widgetTable'

/** What a widget gets while the page runs: its rows, and settings that differ from the shop's. */
export interface WidgetInfo extends Partial<Pick<Widget, 'params' | 'style' | 'data' | 'show'>> {
  /** False while a widget that loads page by page has more to come. */
  isLoadAll?: boolean
}

/** An open page of the shop's design. Each has its own, so what comes late lands where it was asked for. */
export interface DecoratedPage extends PageLists {
  request: DecorationRequest
  settings: PageSettings
  /** In place of the shop's bottom menu. */
  menu?: BottomMenu
  /** Other pages of the shop that were opened inside this one, and the one whose body shows in place of its own. */
  tabs: DecoratedPage[]
  tab?: DecoratedPage
  /** By widget id for all widgets of a kind, by `_comIndex_` for one of them. */
  pageInfo: Record<string, WidgetInfo>
  /** How many widgets of the body are drawn; the others wait until the buyer comes near. */
  shown: number
  /** Rises with each load; the widgets then ask for their data again. */
  loads: number
  /** Until the first question is answered. */
  waiting: boolean
  load: (fresh?: boolean) => Promise<void>
  /** Asks for what a widget shows, or for the next page of its rows. */
  loadWidget: (widget: Widget, step?: 'load' | 'next') => Promise<void>
  /** Asks again for what didn't come, and for nothing else. */
  loadMissed: () => Promise<unknown>
  /** Adds to what the widgets have got so far. */
  setPageInfo: (infos: Record<string, WidgetInfo>) => void
}

/** A widget, or what it got so far, with more: settings are merged one by one, lists replaced. */
export function withInfo<Part extends WidgetInfo>(part: Part, info?: WidgetInfo): Part {
  return info ? { ...part, ...info, params: { ...part.params, ...info.params }, style: { ...part.style, ...info.style } } : part
}

/** Whom the app doesn't know yet, the server judges alone. */
function maySee(settings = pageSettings({})) {
  const { level_id, group_id } = useLoginStore().userInfo
  return !level_id || !group_id || customPageViewPerm(settings, { level_id, group_id })
}

export function decoratedPage(request: DecorationRequest): DecoratedPage {
  const questions: Record<string, Promise<unknown>> = {}
  const missed = new Map<string, () => Promise<void>>()

  /** Of several questions about the same thing only the answer to the last one counts. */
  async function newest<Answer>(about: string, question: Promise<Answer>, use: (answer: Answer) => void) {
    questions[about] = question
    const answer = await question
    if (questions[about] === question) use(answer)
  }

  const page: DecoratedPage = shallowReactive({
    request,
    settings: pageSettings({}),
    tabs: [],
    pageInfo: shallowReactive<Record<string, WidgetInfo>>({}),
    top: [],
    body: [],
    bottom: [],
    fixed: [],
    shown: 0,
    loads: 0,
    waiting: true,

    async load(fresh = false) {
      await newest('page', fetchDecoration(request, fresh), given => {
        const answer = maySee(given.page?.common) ? given : { error: NO_BROWSE_PERM_CODE }
        const notice = noticeOf(answer, request)
        page.waiting = false
        if (notice && page.loads && !isClosed(answer.error)) {
          toast(notice.tip)
          // What the server fails to renew stays as it is.
          if (!isNotice(page.body[0])) return
        }
        missed.clear()
        if (notice?.type === 'reload') missed.set('page', () => page.load())

        if (notice?.type === 'login' && request.isTab) useLoginStore().setModal(true)
        const list = notice ? [noticeWidget(notice)] : createPageList(answer.page!, request.type)
        Object.assign(page, splitPageList(list), { settings: given.page?.common ?? page.settings, menu: answer.page?.menu, loads: page.loads + 1 })
        // Who pulls the page down stands at its top; a login in the middle of it must not move it.
        if (fresh) page.shown = 0
      })
    },

    async loadWidget(widget, step = 'load') {
      const key = widget._comIndex_
      const { data, ...changed } = page.pageInfo[key] ?? {}
      const question = widgetTable[widget.id]?.[step]?.(withInfo(widget, changed), page).catch(error => {
        console.error(error)
        missed.set(key, () => page.loadWidget(widget, step))
      })
      if (question) await newest(key, question, info => page.setPageInfo({ [key]: info ?? { isLoadAll: true } }))
    },

    loadMissed() {
      const again = [...missed.values()]
      missed.clear()
      return Promise.all(again.map(load => load()))
    },

    setPageInfo(infos) {
      for (const [key, info] of Object.entries(infos)) page.pageInfo[key] = withInfo(page.pageInfo[key] ?? {}, info)
    },
  })
  return page
}
