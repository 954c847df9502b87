/*
 * Turns a sale's goods and options into the shelves on which a buyer enters numbers. Without
 * levels there is one row for the goods itself; with one level, a single shelf holds all rows;
 * with more, each item of the first level gets its own shelf and price steps.
 */
import type { Sale } from './sale'
import type { DetailGoods, OptionsInfo } from '@/api/records/goodsDetail'

/** What a buyer gives a number. */
export interface WholesaleRow {
  option_id: string
  title: string
  price: string
  stock: number
  thumb?: string
}

/** What is in sight together: where there are several levels, what goes with one item of the first. */
export interface WholesaleShelf {
  item?: OptionsInfo['spec'][number]['items'][number]
  rows: WholesaleRow[]
  /** What one costs from which number on. */
  steps: DetailGoods['wholesale_step_data']
}

export function shelvesOf({ detail: { data: { goods }, activity }, options: { spec, options } }: Sale): WholesaleShelf[] {
  const { price, stock, wholesale_step_data } = goods
  const [first, ...others] = spec
  if (!first) return [{ steps: wholesale_step_data, rows: [{ option_id: '0', title: '数量', price: activity.member_price ?? price, stock }] }]

  // The key '5,12' becomes the items ['5', '12']; an empty option is dropped.
  const all = Object.entries(options).flatMap(([key, option]) => option ? [{ ...option, items: key.split(',') }] : [])
  const shelves = first.items.map((item): WholesaleShelf => {
    // Matches an id anywhere in the key, whatever the order, which relies on ids being distinct
    // across levels.
    const fitting = all.filter(({ items }) => items.includes(item.id))
    // The shelf already stands for the first item, so titles name it just when there is no other
    // level.
    const named = others.length ? others.flatMap(({ items }) => items) : [item]
    return {
      item,
      steps: fitting[0]?.wholesale_step_data ?? [],
      rows: fitting.map(({ id, price, stock, activity, items }) => ({
        option_id: id,
        title: named.filter(({ id }) => items.includes(id)).map(({ title }) => title).join('，'),
        price: activity.member_price?.min_price ?? price,
        stock,
        thumb: item.thumb,
      })),
    }
  })
  return others.length ? shelves : [{ steps: wholesale_step_data, rows: shelves.flatMap(({ rows }) => rows) }]
}
