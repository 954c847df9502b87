import type { GoodsPage, NavbarItem } from '../goodsPage'
import type { Flag } from '@/api/records/decoration'

/** The three places for icons at the left. */
export type Place = 'like' | 'shop' | 'cart'

/** What the shop chose for the bar. */
export interface BarSettings extends Partial<Record<`${Place}${'text' | 'iconclass' | 'link' | '_wxappid'}`, string>>, Partial<Record<`hide${Place}`, Flag>> {
  /** Set when the icons have texts and drawings of their own. */
  items?: unknown
  /** Of a favourite. */
  text_2?: string
  icon_2?: string
  customerlink?: string
  customer_wxappid?: string
  textcart?: string
  textbuy?: string
  /** 0 shows the cart button. */
  hidecartbtn?: Flag
  hidebuybtn?: Flag
  /** 2 floats over the page. */
  navbarStyle?: Flag
}
export type BarColors = Partial<Record<'background' | 'textcolor' | 'iconcolor' | 'dotcolor' | 'cartcolor' | 'buycolor' | 'dividercolor', string>>

/** The goods, as far as the bar depends on it. */
export type BarGoods = Pick<GoodsPage, 'detail' | 'view' | 'is_buy_disable' | 'is_favorite'>

/** Who looks at it. */
export interface Visitor {
  isLogin: boolean
  /** The group for which the page was opened. */
  team_id?: string
}

export interface BarIcon {
  item: NavbarItem
  text: string
  icon: string
  isFavourite?: boolean
}

export interface BarButton {
  text: string
  price?: string
  icon?: string
  /** What a tap asks for. Without it the button can't be tapped, and its text says why. */
  item?: NavbarItem
  /** Grey, and yet a tap is answered. */
  isFaded?: boolean
  pulses?: boolean
  /** The shop's colour for it; activities have their own. */
  color?: 'cartcolor' | 'buycolor'
}
