import type { InjectionKey } from 'vue'
import type { ActivityKind } from '@/api/records/activity'
import type { DetailGoods, DetailInfo } from '@/api/records/goodsDetail'
import type { Choice, Purchase } from '@/flows/purchase/purchase'
import type { ActivityView } from '@/rules/goods/activityView'
import type { Team } from '@/rules/purchase/sale'
import { inject } from 'vue'

/** What opens over the page: coupons and promotions, services, areas of delivery … */
export type GoodsSheet = 'coupon' | 'biaoqian' | 'bupeisong' | 'verify' | 'reward' | 'commission' | 'bargaining' | 'workDiscount' | 'groups'

/** How the buyer wants it. Without an activity it is bought alone, at its normal price. */
export type Wish = Pick<Purchase, 'mode' | 'activeName' | 'team' | 'chosen'>

/** An open goods page, for what stands on it. It is there once the server has answered, and changes when that answers anew. */
export interface GoodsPage {
  /** The whole answer. */
  readonly detail: DetailInfo
  readonly goods: DetailGoods
  /** Its prices, and the activity that runs or is announced. */
  readonly view: ActivityView
  /** Nobody can buy it now: the shop lacks a feature, or the presale is over. */
  readonly is_buy_disable: boolean
  is_favorite: boolean
  /** What the buyer chose last. */
  chosen?: Choice
  /** What is open over the page. */
  sheet?: GoodsSheet
  /** Says to the buyer itself why something can't be had. */
  buy: (wish: Wish) => Promise<void>
  /** Asks for the goods again. */
  refresh: () => Promise<unknown>
}

/** A button of the bar at the foot, or one that does the same. */
export interface NavbarItem {
  btn: 'like' | 'shop' | 'tocart' | 'towhole' | 'custom' | 'customer' | 'add' | 'buy' | 'join' | 'bargaining'
  /** Buys at the price of this activity. */
  activeName?: ActivityKind
  /** Joins this group. With "join" it may have ended meanwhile. */
  team?: Team
  /** Why this buyer can't have it. */
  refusal?: string
  url?: string
  wxappid?: string
}

export const goodsPageKey: InjectionKey<GoodsPage> = Symbol('goods page')

export function useGoodsPage() {
  const page = inject(goodsPageKey)
  if (!page) throw new Error('Only what stands on a goods page can ask for it')
  return page
}
