import type { WidgetInfo } from '../decoratedPage'
import type { GoodsWidget } from './goodsParams'
import type { LinkEntry, Widget } from '@/api/records/decoration'
import type { Flag } from '@/api/records/settings'
import { shopGoods } from './goods'

/** A tab of goods, or an entry of the home page's top menu. */
export interface TabEntry extends LinkEntry {
  title?: string
  subtitle?: string
  imgurl?: string
  /** 2 shows the picture in place of the title. */
  mainStyle?: Flag
  goods?: GoodsWidget
}

export interface TabParams {
  /** The chosen tab. */
  current?: number
  /** The goods that are there, and the tab to which they belong. */
  shown?: { tab: number, goods: GoodsWidget }
}

/** The tabs as the buyer left them, also when the page is opened anew. */
const chosen: Partial<Record<string, number>> = {}

/** The goods of the chosen tab; none when they can't be had. */
export async function tabbar({ _comIndex_, params, data }: Widget<TabParams, object, TabEntry>): Promise<WidgetInfo> {
  const current = chosen[_comIndex_] = params.current ?? chosen[_comIndex_] ?? 0
  const goods = data[current]?.goods
  const rows = goods && await shopGoods(goods).catch(() => null)
  return { data, params: { current, shown: goods && { tab: current, goods: { ...goods, data: rows?.data ?? [] } } } }
}
