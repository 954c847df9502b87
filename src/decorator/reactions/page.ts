/*
 * Maps tap names of the form widget/action to what follows: scrolling, a changed page state,
 * another route or a request to log in. A handler gets the data of the tap and, where the widget's
 * own page is concerned, that page as an optional second argument; calls on it are skipped when
 * there is none. The table is spread into `widgetEventHandlers`, and the types of `useReport`
 * derive from the first parameters here, so changing one changes what widgets must tell.
 */
import type { DecoratedPage } from '../decoratedPage'
import type { PageNotice } from '../pageNotice'
import type { Flag, Length, Widget } from '@/api/records/decoration'
import type { LinkEntry } from '@/api/records/links'
import { PAGE_TYPE_HOME } from '@/api/records/decoration'
import { same } from '@/common/value'
import { requireMember } from '@/flows/login/requireMember'
import { onPhone } from '@/platform/storage'
import { auto, replaceAll } from '@/router/navigate'
import { withLoading } from '@/runtime/loading'
import { tell, topPage } from '@/runtime/pages'
import { useLoginStore } from '@/store/login'
import { useRootStore } from '@/store/root'
import { turnTab } from '../homeTabs'
import { asWritten, follow, open } from './follow'

/**
 * In milliseconds, 604,800,000, as it is added to `Date.now()`.
 */
const WEEK = 7 * 24 * 3600 * 1000
const SEARCH = '/pagesGoods/search/index'

/** The icon or the picture beside the search field. */
type SideLinks<Side extends string> = { [Name in `${Side}nav`]?: Length }
  & { [Name in `${Side}iconlink` | `${Side}icon_wxappid` | `${Side}imglink` | `${Side}img_wxappid`]?: string }

/** What changes the page on which the widget stands, or searches the shop from there. */
export const page = {
  'gotop/clickGoTop': () => topPage()?.scroller?.scrollTo({ top: 0, behavior: 'smooth' }),
  'followbar/close': ({ showtype }: { showtype?: Flag }, page?: DecoratedPage) => {
    const { id } = useLoginStore().userInfo
    // What is stored is the moment a week from now, not that of the tap. The id in the key keeps
    // buyers on one phone apart; without an id nothing is stored, and only the page's state hides
    // the bar.
    if (same(showtype, 2) && id) onPhone.write(`bar_closetime${id}`, Date.now() + WEEK)
    page?.setPageInfo({ followbar: { show: false } })
  },
  'noticeModules/toIndex': ({ type }: PageNotice) => {
    // `reload` refreshes the page on top; what is neither that nor `login` leads to the index
    // page.
    if (type === 'reload') return withLoading(tell(topPage(), 'pullDown'))
    return type === 'login' ? useLoginStore().setModal(true) : replaceAll('/pages/index/index')
  },
  // The home page shows them inside itself.
  'topmenu/clickItem': ({ value, key }: { value: LinkEntry, key: number }, page?: DecoratedPage) =>
    page?.request.type === PAGE_TYPE_HOME ? turnTab(page, key) : follow(value),
  'tabbar/clickItem': ({ data, key }: { data: Widget, key: number }, page?: DecoratedPage) => {
    // Set before the load, so that a loader which reads the page's state finds the tab just
    // tapped.
    page?.setPageInfo({ [data._comIndex_]: { params: { current: key } } })
    return page?.loadWidget(data)
  },

  'search/clickInput': open(SEARCH),
  'fixedsearch/clickInput': ({ hotwords }: { hotwords: string }) => auto({ path: SEARCH, query: { hotwords } }),
  'fixedsearch/clickSearch': ({ keywords }: { keywords: string }) => auto({ path: '/pagesGoods/goodList/index', query: { keywords } }),
  'fixedsearch/clickLeftIcon': ({ params }: { params: SideLinks<'left'> }) => same(params.leftnav, 1)
    ? asWritten(params.lefticonlink, params.lefticon_wxappid)
    : asWritten(params.leftimglink, params.leftimg_wxappid),
  'fixedsearch/clickRightIcon': ({ params }: { params: SideLinks<'right'> }) => same(params.rightnav, 1)
    ? asWritten(params.righticonlink, params.righticon_wxappid)
    : asWritten(params.rightimglink, params.rightimg_wxappid),

  'liver/clickItem': ({ item }: { item: { id?: string, broadcast_room_id?: string } }) => useRootStore().openLiver({ liverId: item.id, broadId: item.broadcast_room_id }),
  'diyform/formFocus': () => requireMember('submit_form'),
}
