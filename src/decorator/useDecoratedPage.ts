import type { DecorationRequest } from './fetchDecoration'
import type { PageType } from '@/api/records/decoration'
import { useEventListener } from '@vueuse/core'
import { watch } from 'vue'
import { useRoute } from 'vue-router'
import { clearAllCache } from '@/api/http/reuse'
import { PAGE_TYPE_HOME } from '@/api/records/decoration'
import { onPullDownRefresh, useOpenPage } from '@/runtime/pages'
import { useLoginStore } from '@/store/login'
import { decoratedPage } from './decoratedPage'

/** The shop's design of the page that asks, loaded and kept up to date; `PageBox` draws it. */
export function useDecoratedPage(type: PageType, wish: Pick<DecorationRequest, 'id' | 'builtIn'> = {}) {
  const { query, meta } = useRoute()
  const { bar } = useOpenPage()
  const login = useLoginStore()
  const page = decoratedPage({ ...wish, type, previewId: query.previewId?.toString() })

  watch([() => page.settings, () => page.waiting], ([{ title, params: { navbgcolor, funbtncolor } = {} }, waiting]) => {
    if (!waiting) bar.title = title || meta.title || bar.title
    if (navbgcolor) Object.assign(bar, { background: navbgcolor, color: funbtncolor === 'white' ? '#fff' : '#000' })
  })

  /** The buyer stays where he is; the tabs that he doesn't see load when he opens them. */
  function renew() {
    page.tabs = page.tab ? [page.tab] : []
    return Promise.all([page, ...page.tabs].map(shown => shown.load()))
  }
  // Members may see other pages, goods and prices than guests.
  watch(() => login.isLogin, renew)
  // The home page then shows what is new; on others the buyer may be filling in a form.
  useEventListener('online', () => type === PAGE_TYPE_HOME ? renew() : page.loadMissed())
  onPullDownRefresh(() => {
    clearAllCache()
    return (page.tab ?? page).load(true)
  })
  void page.load('refresh' in query)
  return page
}
