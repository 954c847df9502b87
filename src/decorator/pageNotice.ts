import type { DecorationAnswer, DecorationRequest } from './fetchDecoration'
import { PAGE_TYPE_HOME } from '@/api/records/decoration'

export const BROWSE_AFTER_LOGIN_CODE = 321000
export const NO_BROWSE_PERM_CODE = 321001

/** What stands alone on a page that can't be shown, and what its button does. */
export interface PageNotice {
  tip: string
  content: string
  type: 'toIndex' | 'login' | 'reload'
}

const home = { content: '去首页', type: 'toIndex' } as const
const again = { content: '重新加载', type: 'reload' } as const
const login = { content: '登录', type: 'login' } as const

/** This buyer may not see the page. */
const closed: Partial<Record<number, PageNotice>> = {
  [BROWSE_AFTER_LOGIN_CODE]: { tip: '需要登录后浏览', ...login },
  [NO_BROWSE_PERM_CODE]: { tip: '暂无浏览权限，请联系商城管理员', ...home },
}
export const isClosed = (error: number) => error in closed

/** Nothing for an answer that has a page. */
export function noticeOf({ error, message = '', page }: DecorationAnswer, { type, isTab }: DecorationRequest): PageNotice | undefined {
  if (error === BROWSE_AFTER_LOGIN_CODE && isTab) return { ...login, tip: '请登录后查看' }
  if (error) return closed[error] ?? { tip: message, ...again }
  if (!page) return { tip: '当前页面不存在', ...type === PAGE_TYPE_HOME ? again : home }
}
