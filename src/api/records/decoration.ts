import type { Reader, ReadFields, Reads } from '@/common/read'
import { flag, isObject, json, listOf, maybe, number, or, record, text } from '@/common/read'
import { linkEntry } from './links'

/** The kinds of decorated pages, as the server numbers them. */
export const PAGE_TYPE_DIY = 0
export const PAGE_TYPE_HOME = 10
export const PAGE_TYPE_GOODS = 11
export const PAGE_TYPE_MEMBER = 12
export const PAGE_TYPE_COMMISSION = 20
/** The pages of one merchant of the mall. */
export const PAGE_TYPE_MERCHANT = 'merchant'
export type PageType = typeof PAGE_TYPE_DIY | typeof PAGE_TYPE_HOME | typeof PAGE_TYPE_GOODS | typeof PAGE_TYPE_MEMBER | typeof PAGE_TYPE_COMMISSION | typeof PAGE_TYPE_MERCHANT

/** On or off as the shop writes it into its pages: 1, "1", true, 0, "0", false or nothing. */
export type Flag = number | string | boolean

/** In rpx, as a number or as a text. */
export type Length = number | string

/** What nearly every widget lets the shop choose. */
export interface BoxStyle {
  margintop?: Length
  marginbottom?: Length
  /** At both sides. */
  marginleft?: Length
  radius?: Length
  /** Some widgets round their upper and their lower corners apart. */
  topradius?: Length
  bottomradius?: Length
  /** Some have space within in place of margins; `paddingleft` at both sides. */
  paddingtop?: Length
  paddingleft?: Length
  paddingbottom?: Length
}

/** One block of a decorated page. Each kind has settings, a look and entries of its own; any field in them may be missing. */
export interface Widget<Params = object, Style = object, Entry = object> {
  id: string
  /** Tells the widgets of a page apart. */
  _comIndex_: string
  params: Params
  style: Style & BoxStyle
  data: Entry[]
  /** False hides it. */
  show?: boolean
}

/** What is empty counts as missing, and a list with gaps, which comes as a record, is a list again. */
function tidy(value: unknown): unknown {
  if (!isObject(value)) return value ?? undefined
  const entries = Object.entries(value).map(([name, inner]) => [name, tidy(inner)] as const).filter(([, inner]) => inner !== undefined)
  if (!entries.length) return
  return Array.isArray(value) || entries.every(([name]) => /^\d+$/.test(name)) ? entries.map(([, inner]) => inner) : Object.fromEntries(entries)
}

/** What the shop's owner has chosen for a widget. */
const choices: Reader<object, object> = value => {
  const tidied = tidy(value)
  return isObject(tidied) && !Array.isArray(tidied) ? tidied : {}
}

const placedFields = {
  id: text,
  _comIndex_: text,
  params: choices,
  style: choices,
  data: listOf(choices),
  show: or(flag, true),
  istop: flag,
  isbottom: flag,
  isfixed: flag,
}
const placed = record(placedFields)
/** A widget as the shop placed it. */
export interface PlacedWidget extends Reads<typeof placed> {}

/** A widget as the server sends it: each kind has fields of its own. */
export interface SentWidget { id: string, [field: string]: unknown }

/** A page's pop-up advert has its settings beside its id, where other widgets have them in `params`. */
const placedWidget: Reader<PlacedWidget, SentWidget> = value => {
  if (!isObject(value) || !('id' in value) || value.id !== 'advs' || !('items' in value)) return placed(value)
  const { items, ...params } = value
  return placed({ ...value, params, data: items })
}

const menuEntry = { text, target_url: text, wxappid: text, icon_url: text, icon_url_1_on: text }
const menuItem = record({
  ...menuEntry,
  /** Entries of its own, which unfold. */
  child: listOf(record(menuEntry)),
})
/** What a tap in the bottom menu opens. */
export interface MenuEntry extends ReadFields<typeof menuEntry> {}
export interface MenuItem extends Reads<typeof menuItem> {}

export const bottomMenu = record({
  /** "top" or "left" of the text. */
  icon_position: text,
  /** "0" has icons and texts, others only pictures. */
  icon_type: text,
  /** Shows how much lies in the cart. */
  cart_number: flag,
  cart_bgcolor: text,
  style: record({
    bgcolor: text,
    bordercolor: text,
    bgcoloron: text,
    iconcolor: text,
    iconcoloron: text,
    textcolor: text,
    textcoloron: text,
    childtextcolor: text,
    childbgcolor: text,
  }),
  items: listOf(menuItem),
})
export interface BottomMenu extends Reads<typeof bottomMenu> {}

const named = listOf(record({ id: text }))

export const pageSettings = record({
  title: text,
  /** What the shop calls the page among its own. */
  page_name: text,
  background_color: text,
  params: record({
    /** Hides the bottom menu of a custom page. */
    showmenu: flag,
    shareimg: text,
    navbgcolor: text,
    funbtncolor: text,
    /** "1" lets the pictures of a goods page reach up to the screen's edge. */
    thumbstyle: text,
  }),
  /** On when the page is for members with these labels, or of these levels. */
  limitlabel: flag,
  browsepermlabels: named,
  limitlevel: flag,
  browsepermlevels: named,
})
export interface PageSettings extends Reads<typeof pageSettings> {}

/** A page as the shop designed it. */
export const decoration = record({
  id: text,
  common: pageSettings,
  content: listOf(placedWidget),
  /** In place of the shop's bottom menu. */
  menu: maybe(bottomMenu),
})
export interface Decoration extends Reads<typeof decoration> {}

/** What the shop announces; without a link it has a page of its own. */
export const notice = record({ ...linkEntry, id: text, title: text })
export interface Notice extends Reads<typeof notice> {}

/** A purchase that the shop tells other buyers of. */
export const latestOrder = record({
  nickname: text,
  /** The buyer's picture. */
  imgurl: text,
  /** Since the order. */
  second: number,
})
export interface LatestOrder extends Reads<typeof latestOrder> {}

/** The widgets of a merchant's template; it shows those that it has chosen. */
export const merchantTemplate = json(listOf(record({ ...placedFields, isShow: flag })))
