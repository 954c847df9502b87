/*
 * Fetches goods for the list, swiper and tile widgets and hands each answer to `rowsFrom`, which
 * shapes the rows with `decorateGoodsItem` or a source's own function.
 */
import type { GoodsWidget } from './goodsParams'
import type { Widget } from '@/api/records/decoration'
import { goodApi } from '@/api/goodApi'
import { rowsFrom } from '../../rowsFrom'
import { decorateGoodsItem } from './decorateGoodsItem'
import { getParams } from './goodsParams'
import { creditGoods, ecGoods } from './otherGoods'

export async function shopGoods(widget: GoodsWidget) {
  const params = getParams(widget)
  return params && rowsFrom(await goodApi.goodList(params), decorateGoodsItem)
}

/** By `goodstype`. */
const sources = [shopGoods, creditGoods, ecGoods]

export async function goods(widget: GoodsWidget) {
  // A missing `goodstype` counts as 0, the shop's own goods; 3 finds no source and gives null, as
  // does a widget without data.
  const ask = sources[Number(widget.params.goodstype ?? 0)]
  return ask && widget.data.length ? ask(widget) : null
}

interface Picked { id?: string }

async function ofPicked(picked: Picked[] = []) {
  return picked.length ? rowsFrom(await goodApi.goodList({ id: picked.map(({ id }) => id), get_activity: 1 }, { errorToast: false }), decorateGoodsItem) : null
}

export const swipergoods = ({ data }: Widget<object, object, Picked>) => ofPicked(data)

/** Goods on tiles; each tile has goods of its own. */
export async function tileGoods({ data }: Widget<object, object, { goods?: Picked[] }>) {
  // The tiles are asked for one after the other, so their order stays; null from `ofPicked`
  // becomes an empty list.
  const tiles = []
  for (const tile of data) tiles.push({ ...tile, goods: (await ofPicked(tile.goods))?.data ?? [] })
  return { data: tiles }
}
