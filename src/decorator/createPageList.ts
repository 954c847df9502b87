import type { PageNotice } from './pageNotice'
import type { Decoration, Listed, PageType, PlacedAdvs, PlacedWidget, Widget } from '@/api/records/decoration'
import { media } from '@/api/http/media'
import { isOn } from '@/common/value'

/** The widgets that don't stand in the body; those of the header from below. */
const areas = {
  top: ['topmenu', 'fixedsearch', 'followbar'],
  bottom: ['detail_navbar'],
  fixed: ['advs', 'danmu', 'gotop', 'layer'],
}
type Area = keyof typeof areas

export type PageLists = Record<Area | 'body', Widget[]>

/** Gaps may come as null. */
const listOf = <Item>(list?: Listed<Item> | null) => Object.values(list ?? []).filter(Boolean)

/** Entries get full addresses for their pictures, and entries of their own as a list. */
function readEntry(entry: object) {
  const fields = Object.entries(entry).map(([name, value]) => {
    if (['imgurl', 'thumb', 'img_url'].includes(name) && typeof value === 'string') return [name, media(value)]
    return [name, name === 'child' ? listOf(value) : value]
  })
  return Object.fromEntries(fields)
}

const isAdvs = (placed: PlacedWidget | PlacedAdvs): placed is PlacedAdvs => placed.id === 'advs'

/** Gives the few widgets that come in another form the form of the rest. */
function inForm(placed: PlacedWidget | PlacedAdvs, page: Decoration): PlacedWidget {
  if (isAdvs(placed)) {
    const { id, _comIndex_, items, ...params } = placed
    return { id, _comIndex_, params, data: items }
  }
  return placed.id === 'flowmain' ? { ...placed, params: { ...placed.params, page_id: page.id } } : placed
}

function readWidget(placed: PlacedWidget, key: string): Widget {
  return {
    ...placed,
    _comIndex_: placed._comIndex_ ?? key,
    params: { ...placed.params },
    style: { ...placed.style },
    data: listOf(placed.data).map(readEntry),
  }
}

/** The widgets of a page in the shop's order. */
export function createPageList(page: Decoration, type: PageType): Widget[] {
  // The bottom menu belongs to the shop and not to the page.
  const placed = listOf(page.content).filter(({ id }) => id && id !== 'diymenu')
  return placed.map((widget, position) => readWidget(inForm(widget, page), `_com_idx_${[type, page.id, widget.id, position].join('_')}`))
}

/** The only widget of a page that can't be shown. */
export const noticeWidget = (notice: PageNotice) => readWidget({ id: 'notice_modules', params: notice }, 'notice_modules')
export const isNotice = (widget?: Widget) => widget?.id === 'notice_modules'

function areaOf(widget: PlacedWidget): Area | 'body' {
  return (['top', 'bottom', 'fixed'] as const).find(area => areas[area].includes(widget.id) || isOn(widget[`is${area}`])) ?? 'body'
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
