import type { Flag } from '@/api/records/decoration'
import { media } from '@/api/http/media'
import { same } from '@/common/value'
import { backgroundOf } from '../../backgroundOf'

export interface LookParams {
  /** 1 has a colour behind the list, 2 a picture. */
  componentbg?: Flag
  bgimg?: string
  /** 1 has a word on the pictures, 2 a mark that the shop drew. */
  showicon?: Flag
  customicontext?: string
  goodsiconsrc?: string
}

export interface LookStyle {
  buystyle?: string
  goodsicon?: string
  iconstyle?: string
  /** Behind the list. */
  bgcolor?: string
  /** Of the cards. */
  background?: string
  titlecolor?: string
  commissionColor?: string
  pricecolor?: string
  productpricecolor?: string
  salescolor?: string
  buybtncolor?: string
  angleColor?: string
}

/** A mark on the picture of each goods. */
export interface CardMark {
  text?: string
  picture?: string
  round?: boolean
}

const markWords: Partial<Record<string, string>> = { recommand: '推荐', hotsale: '热销', isnew: '上新', sendfree: '包邮', presell: '预售' }

export function markOf({ showicon, customicontext, goodsiconsrc }: LookParams, { goodsicon = '', iconstyle }: LookStyle): CardMark | undefined {
  if (same(showicon, 1)) return { text: markWords[goodsicon] ?? (customicontext || '热销'), round: iconstyle === 'circle' }
  if (same(showicon, 2) && goodsiconsrc) return { picture: media(goodsiconsrc) }
}

/** A buy button has an icon or a word. */
export interface BuyLook {
  icon?: string
  text?: string
}

/** By `buystyle`. */
export const buyLooks: Partial<Record<string, BuyLook>> = {
  'buybtn-1': { icon: 'icon-m-goumai1' },
  'buybtn-2': { text: '购买' },
  'buybtn-3': { icon: 'icon-m-goumai2' },
  'buybtn-4': { icon: 'icon-m-goumai3' },
  'buybtn-5': { icon: 'icon-m-goumai1' },
  'buybtn-6': { icon: 'icon-m-goumai1' },
  'buybtn-7': { text: '购买' },
}

export function groundOf({ componentbg, bgimg }: LookParams, { bgcolor }: LookStyle) {
  if (same(componentbg, 1)) return bgcolor
  if (same(componentbg, 2)) return backgroundOf('img', bgcolor, bgimg)
}

/** The inline style of a list; its cards find their colours there. */
export function listColours(params: LookParams, style: LookStyle) {
  return {
    'background': groundOf(params, style),
    '--card': style.background,
    '--title': style.titlecolor,
    '--commission': style.commissionColor,
    '--price': style.pricecolor,
    '--original': style.productpricecolor,
    '--sales': style.salescolor,
    '--buy': style.buybtncolor,
    '--mark-ground': style.angleColor,
  }
}
