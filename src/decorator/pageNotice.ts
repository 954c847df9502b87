import type { Answer } from '@/api/http/operation'
import type { Decoration } from '@/api/records/decoration'

export const BROWSE_AFTER_LOGIN_CODE = 321000
export const NO_BROWSE_PERM_CODE = 321001

/** What stands alone on a page that can't be shown, and what its button does. */
export interface PageNotice {
  tip: string
  content: string
  type: 'toIndex' | 'login' | 'reload'
}

/** This buyer may not see the page. */
const closed: Partial<Record<number, PageNotice>> = {
  [BROWSE_AFTER_LOGIN_CODE]: { tip: '需要登录后浏览', content: '登录', type: 'login' },
  [NO_BROWSE_PERM_CODE]: { tip: '暂无浏览权限，请联系商城管理员', content: '去首页', type: 'toIndex' },
}
export const isClosed = (error: number) => error in closed

/** Nothing for an answer that has a page. */
export function noticeOf({ error, message = '', page }: Answer<{ page?: Decoration }>): PageNotice | undefined {
  if (error) return closed[error] ?? { tip: message, content: '重新加载', type: 'reload' }
  if (!page) return { tip: '当前页面不存在', content: '去首页', type: 'toIndex' }
}
