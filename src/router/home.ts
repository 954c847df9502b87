import type { PageRecord } from '@/runtime/pageRecord'

export const HOME = '/pages/index/index'

/** The first page of nearly every visit is known without the table of all others. */
export const home: PageRecord = { path: HOME, bar: '加载中...', title: '首页', pullDown: true }
