import type { RouteTarget } from '@/common/route'
import { ok } from '@/api/http/operation'
import { othersApi } from '@/api/othersApi'
import { callPhone } from '@/platform/phone'
import { currentRoute } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { useRootStore } from '@/store/root'
import { HOME } from './home'

type Page = Required<RouteTarget>

export const WEB_PAGE = '/pagesOthers/webview'
const NOBODY_THERE = '抱歉暂无在线客服'

/** What the buyer looks at, for the staff. */
function chatPlace() {
  const { path = '', query = {}, meta = {} } = currentRoute() ?? {}
  const { id, tab } = meta.chat ?? {}
  if (path === HOME) return { path: '/', id: '' }
  return { path: tab ? `${path}?${tab}=${query[tab] ?? ''}` : path, id: id ? query[id] ?? '' : '' }
}

async function chatLink(customer_service_id: string): Promise<Page | null> {
  if (customer_service_id) {
    const answer = await othersApi.getTlvLink({ customer_service_id, ...chatPlace() })
    if (!ok(answer)) return null
    if (!answer.link.error) return { path: WEB_PAGE, query: { link: answer.link.url } }
  }
  toast(NOBODY_THERE)
  return null
}

/** Links that are done without a page: what they begin with, and what becomes of the rest. */
const withoutPage: Record<string, (rest: string, appId?: string) => unknown> = {
  'tel:': callPhone,
  'wxapp:': (_, appId) => useRootStore().wxAppSkip(appId),
}

/**
 * Texts in the shop's decorations lead to more than pages: to a chat, a telephone, a mini program, an outside web page.
 * Gives the page that the link opens, or null when it is done without one.
 */
export async function openSpecialLink(link: string, appId?: string): Promise<Page | null> {
  if (link.startsWith('work_service:')) return chatLink(link.slice('work_service:'.length))
  const start = Object.keys(withoutPage).find(start => link.startsWith(start))
  if (start) withoutPage[start]!(link.slice(start.length), appId)
  return start || !link ? null : { path: WEB_PAGE, query: { link } }
}
