import type { Flag } from './settings'

/** The kinds of decorated pages, as the server numbers them. */
export const PAGE_TYPE_DIY = 0
export const PAGE_TYPE_HOME = 10
export const PAGE_TYPE_MEMBER = 12
export const PAGE_TYPE_COMMISSION = 20
/** The pages of one merchant of the mall. */
export const PAGE_TYPE_MERCHANT = 'merchant'
export type PageType = typeof PAGE_TYPE_DIY | typeof PAGE_TYPE_HOME | typeof PAGE_TYPE_MEMBER | typeof PAGE_TYPE_COMMISSION | typeof PAGE_TYPE_MERCHANT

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

/** One block of a decorated page. Each kind has settings, a look and entries of its own. */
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

/** An entry of the decoration that can be tapped. */
export interface LinkEntry {
  /** A page, a web address, "tel:…" or another of the links that the router knows. */
  linkurl?: string
  /** The mini program that a "wxapp:" link means. */
  wxappid?: string
  /** "wechat" opens a chat there in place of the link. */
  customer?: string
}

/** PHP writes a list with gaps as a record, and an empty record as a list. */
export type Listed<Item> = Item[] | Record<string, Item>

/** A widget as the server sends it; what is empty may be missing. */
export interface PlacedWidget {
  id: string
  _comIndex_?: string
  params?: object
  style?: object
  data?: Listed<object>
  show?: boolean
  istop?: Flag
  isbottom?: Flag
  isfixed?: Flag
}

export interface Advert {
  imgurl?: string
  target_url?: string
  wxappid?: string
}

export interface AdvsSettings {
  is_open?: Flag
  /** "default" fills the screen, others are cards. */
  style?: string
  bg_color?: string
  opacity?: number | string
  /** 0: only the time closes it, if it has any. */
  close_manually?: Flag
  /** Seconds; 0 for an advert that stays. */
  shudown_time?: number | string
}

/** The pop-up advert of a page. Its settings stand beside its id, where other widgets have them in `params`. */
export interface PlacedAdvs extends AdvsSettings {
  id: 'advs'
  _comIndex_?: string
  items?: Listed<Advert>
}

export interface PageSettings {
  title?: string
  /** What the shop calls the page among its own. */
  page_name?: string
  background_color?: string
  params?: {
    /** 1 hides the bottom menu of a custom page. */
    showmenu?: Flag
    shareimg?: string
    navbgcolor?: string
    funbtncolor?: 'white' | 'black'
  }
  /** 1 keeps the page for members with these labels, or of these levels. */
  limitlabel?: Flag
  browsepermlabels?: { id: number | string }[]
  limitlevel?: Flag
  browsepermlevels?: { id: number | string }[]
}

/** A page as the shop designed it. */
export interface Decoration {
  id: number | string
  common: PageSettings
  content: Listed<PlacedWidget | PlacedAdvs>
  /** In place of the shop's bottom menu. */
  menu?: BottomMenu
}

/** What the shop announces; without a link it has a page of its own. */
export interface Notice extends LinkEntry {
  id?: string
  title: string
}

/** A purchase that the shop tells other buyers of. */
export interface LatestOrder {
  nickname: string
  /** The buyer's picture. */
  imgurl?: string
  /** Since the order. */
  second?: number | string
}

/** One entry of the bottom menu; those with entries of their own unfold. */
export interface MenuItem {
  text: string
  target_url?: string
  wxappid?: string
  icon_url?: string
  icon_url_1_on?: string
  child?: MenuItem[]
}

export interface BottomMenu {
  /** "top" or "left" of the text. */
  icon_position?: string
  /** "0" has icons and texts, others only pictures. */
  icon_type?: string
  /** "1" shows how much lies in the cart. */
  cart_number?: Flag
  cart_bgcolor?: string
  style: Partial<Record<'bgcolor' | 'bordercolor' | 'bgcoloron' | 'iconcolor' | 'iconcoloron' | 'textcolor' | 'textcoloron' | 'childtextcolor' | 'childbgcolor', string>>
  items: MenuItem[]
}
