/*
 * Fills the left of the bar in one of three ways: wholesale goods name their icons by number, a
 * seckill has a fixed pair, and otherwise each place looks up the shop's code in `choices`. A last
 * pass, common to all three, exchanges the like icon once the goods is a favourite.
 */
import type { NavbarItem } from '../goodsPage'
import type { BarGoods, BarIcon, BarSettings, Place } from './bar'
import { shopIcon } from '@/components/base/shopIcons'
import { WHOLESALE } from '@/rules/goods/cartTap'

/**
 * As `faces` is a record over these names, a new button in `NavbarItem` won't compile until it
 * gets a face or is excluded here.
 */
type Name = Exclude<NavbarItem['btn'], 'add' | 'buy' | 'join' | 'bargaining'>

const faces: Record<Name, Pick<BarIcon, 'text' | 'icon'>> = {
  like: { text: '收藏', icon: 'icon-m-xingxingkongxin' },
  shop: { text: '店铺', icon: 'icon-m-iconfontshop' },
  tocart: { text: '购物车', icon: 'icon-m-gouwuche' },
  towhole: { text: '进货单', icon: 'icon-m-jinhuodan' },
  customer: { text: '客服', icon: 'icon-m-kefu' },
  custom: { text: '', icon: '' },
}

/** By the code that the shop chose for a place: 0, -1, -2 … Other codes leave it empty. */
const choices: Record<Place, Name[]> = {
  like: ['like', 'shop', 'tocart', 'custom', 'customer'],
  shop: ['shop', 'like', 'tocart', 'custom', 'customer'],
  cart: ['tocart', 'like', 'shop', 'custom', 'customer'],
}

/** By the number under which wholesale goods choose them. */
const ofWholesale: Record<string, Name> = { 1: 'shop', 2: 'like', 3: 'towhole' }

function favourite({ text_2, icon_2 }: BarSettings): BarIcon {
  return { item: { btn: 'like' }, text: text_2 || '已收藏', icon: shopIcon(icon_2, 'icon-m-xingxingshixin'), isFavourite: true }
}

function iconAt(place: Place, settings: BarSettings): BarIcon[] {
  // The code is negated to give an index: "-2" becomes 2, which is `tocart` at the first place. A
  // missing code becomes NaN and 4 becomes -4; neither finds an entry.
  const btn = choices[place][-Number(settings[`hide${place}`])]
  if (!btn) return []
  const { text, icon } = faces[btn]
  const own = settings.items || btn === 'custom' ? { text: settings[`${place}text`], icon: settings[`${place}iconclass`] } : {}
  // Where the condition fails this is false, and spreading false adds nothing, so an ordinary icon
  // carries no link.
  const link = btn === 'custom' && { url: settings[`${place}link`], wxappid: settings[`${place}_wxappid`] }
  const chat = btn === 'customer' && { url: settings.customerlink, wxappid: settings.customer_wxappid }
  return [{ item: { btn, ...link, ...chat }, text: own.text || text, icon: own.icon ? shopIcon(own.icon, icon || undefined) : icon }]
}

const usualIcon = (btn: Name): BarIcon => ({ item: { btn }, ...faces[btn] })

/** The icons at the left of the bar. The wide buttons of a seckill leave room for two. */
export function barIcons({ detail: { data: { goods } }, view, is_favorite }: BarGoods, settings: BarSettings): BarIcon[] {
  // Filtering the table rather than the shop's list keeps the order 1, 2, 3 and shows no icon
  // twice.
  const icons = goods.type === WHOLESALE
    ? Object.keys(ofWholesale).filter(code => goods.wholesale_button.includes(code)).map(code => usualIcon(ofWholesale[code]!))
    : view.running?.kind === 'seckill'
      ? [usualIcon('shop'), usualIcon('like')]
      : (['like', 'shop', 'cart'] as const).flatMap(place => iconAt(place, settings))
  // The whole icon is replaced, so the shop's `liketext` gives way to `text_2`.
  return icons.map(icon => is_favorite && icon.item.btn === 'like' ? favourite(settings) : icon)
}
