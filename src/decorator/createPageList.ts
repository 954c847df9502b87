import type { PageNotice } from './pageNotice'
import type { Decoration, PageType, PlacedWidget, Widget } from '@/api/records/decoration'
import { media } from '@/api/http/media'

/** The widgets that don't stand in the body; those of the header from below. */
const areas = {
  top: ['topmenu', 'fixedsearch', 'followbar'],
  bottom: ['detail_navbar'],
  fixed: ['advs', 'danmu', 'gotop', 'layer'],
}
type Area = keyof typeof areas

export type PageLists = Record<Area | 'body', Widget[]>

/** Entries get full addresses for their pictures. */
function readEntry(entry: object) {
  const fields = Object.entries(entry).map(([name, value]) =>
    [name, ['imgurl', 'thumb', 'img_url'].includes(name) && typeof value === 'string' ? media(value) : value])
  return Object.fromEntries(fields)
}

/** The widgets of a page in the shop's order. */
export function createPageList({ id: pageId, content }: Decoration, type: PageType): Widget[] {
  // The bottom menu belongs to the shop and not to the page.
  return content.filter(({ id }) => id && id !== 'diymenu').map((widget, position) => ({
    ...widget,
    _comIndex_: widget._comIndex_ || `_com_idx_${[type, pageId, widget.id, position].join('_')}`,
    params: widget.id === 'flowmain' ? { ...widget.params, page_id: pageId } : widget.params,
    data: widget.data.map(readEntry),
  }))
}

/** The only widget of a page that can't be shown. */
export const noticeWidget = (params: PageNotice): Widget => ({ id: 'notice_modules', _comIndex_: 'notice_modules', params, style: {}, data: [] })
export const isNotice = (widget?: Widget) => widget?.id === 'notice_modules'

/** The shop can also place a widget at an edge by hand. */
function areaOf(widget: Widget & Partial<PlacedWidget>): Area | 'body' {
  return (['top', 'bottom', 'fixed'] as const).find(area => areas[area].includes(widget.id) || widget[`is${area}`]) ?? 'body'
}

/** Sorts the widgets into the page's areas. */
export function splitPageList(list: Widget[]): PageLists {
  const lists: PageLists = { top: [], body: [], bottom: [], fixed: [] }
  for (const widget of list) lists[areaOf(widget)].push(widget)
  lists.top.sort((one, other) => areas.top.indexOf(other.id) - areas.top.indexOf(one.id))
  // The banner at the head of the home page: the last one counts.
  const banner = lists.body.findLast(({ id }) => id === 'topBanner')
  if (banner) lists.body = [banner, ...lists.body.filter(widget => widget !== banner)]
  return lists
}
