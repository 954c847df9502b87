import type { DecoratedPage } from './decoratedPage'
import { goods } from './reactions/goods'
import { goodsDetail } from './reactions/goodsDetail'
import { links } from './reactions/links'
import { member } from './reactions/member'
import { merchants } from './reactions/merchants'
import { page } from './reactions/page'

/** What follows a tap on any page, by widget and action. Each says what it needs to be told. */
export const widgetEventHandlers = { ...links, ...page, ...goods, ...goodsDetail, ...merchants, ...member } satisfies
  Record<string, (data: never, page?: DecoratedPage) => unknown>
