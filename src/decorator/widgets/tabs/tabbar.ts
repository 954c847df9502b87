import type { WidgetInfo } from '../../decoratedPage'
import type { GoodsEntry } from '../goods/cardFace'
import type { GoodsWidget } from '../goods/goodsParams'
import type { Flag, Widget } from '@/api/records/decoration'
import type { LinkEntry } from '@/api/records/links'
import { shopGoods } from '../goods/goods'

/** A tab of goods, or an entry of the home page's top menu. */
export interface TabEntry extends LinkEntry {
  title?: string
  subtitle?: string
  imgurl?: string
  /** 2 shows the picture in place of the title. */
  mainStyle?: Flag
  /** The widget that lists them. */
  goods?: Partial<GoodsWidget>
}

export interface TabParams {
  /** The chosen tab. */
  current?: number
  /** The goods that are there, and the tab to which they belong. */
  shown?: { tab: number, goods: Widget<GoodsWidget['params'], object, GoodsEntry> }
}

/** The tabs as the buyer left them, also when the page is opened anew. */
const chosen: Partial<Record<string, number>> = {}

/** The goods of the chosen tab; none when they can't be had. */
export async function tabbar({ _comIndex_, params, data }: Widget<TabParams, object, TabEntry>): Promise<WidgetInfo> {
  const current = chosen[_comIndex_] = params.current ?? chosen[_comIndex_] ?? 0
  const placed = data[current]?.goods
  if (!placed) return { data, params: { current, shown: undefined } }
  const goods: GoodsWidget = { id: 'goods', _comIndex_: `${_comIndex_}_${current}`, params: {}, style: {}, data: [], ...placed }
  const rows = await shopGoods(goods).catch(() => null)
  return { data, params: { current, shown: { tab: current, goods: { ...goods, data: rows?.data ?? [] } } } }
}
