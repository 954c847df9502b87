/*
 * Loads the goods that widgets show and shapes shop rows with `decorateGoodsItem`. One loader
 * picks its source by `goodstype`, while the tab, swiper and tile loaders call the goods list
 * themselves. Where there is nothing to ask for, null stands in for rows.
 */
import type { WidgetInfo } from '../decoratedPage'
import type { GoodsWidget } from './goodsParams'
import type { Widget } from '@/api/decoration'
import { goodApi } from '@/api/goodApi'
import { decorateGoodsItem } from './decorateGoodsItem'
import { getParams } from './goodsParams'
import { creditGoods, ecGoods } from './otherGoods'
import { rowsFrom } from './rowsFrom'

async function shopGoods(widget: GoodsWidget) {
  const params = getParams(widget)
  return params && rowsFrom(await goodApi.goodList(params), decorateGoodsItem)
}

/** By `goodstype`. */
const sources = [shopGoods, creditGoods, ecGoods]

export async function goods(widget: GoodsWidget) {
  // "1" gives index 1, `creditGoods`; a missing value gives 0, `shopGoods`. A number past 2 finds
  // no source, and the loader answers null without a request.
  const ask = sources[Number(widget.params.goodstype ?? 0)]
  return ask && widget.data.length ? ask(widget) : null
}

/** Rows of goods behind tabs: those of the chosen tab are loaded. */
export async function tabbar({ params: { current = 0 }, data }: Widget<{ current?: number }, object, { goods: GoodsWidget }>): Promise<WidgetInfo> {
  const tab = data[current]
  const rows = tab && await shopGoods(tab.goods)
  // The tab is found by identity, so the others pass through as the same objects.
  return { data: rows ? data.map(other => other === tab ? { ...tab, goods: { ...tab.goods, ...rows } } : other) : data }
}

interface Picked { id?: string }

async function ofPicked(picked: Picked[]) {
  return rowsFrom(await goodApi.goodList({ id: picked.map(({ id }) => id), get_activity: 1 }), decorateGoodsItem)
}

export async function swipergoods({ data }: Widget<object, object, Picked>) {
  return data.length ? ofPicked(data) : null
}

/** Goods on tiles; each tile has goods of its own. */
export async function tileGoods({ data }: Widget<object, object, { goods: Picked[] }>) {
  const tiles = []
  // Each request waits for the one before it, and a null answer becomes an empty list.
  for (const tile of data) tiles.push({ ...tile, goods: (await ofPicked(tile.goods))?.data ?? [] })
  return { data: tiles }
}
