/*
 * Estimates heights from a widget's settings and entries alone, so that room can be kept before
 * anything is drawn. Small helpers turn missing or textual settings into numbers and give margins,
 * inner width and row counts; larger functions combine them for particular kinds of widget.
 * `widgetTable` stores a number or such a function, and its `heightOf` resolves either. Lengths
 * are in rpx on a screen 750 wide.
 */
import type { Length, Widget } from '@/api/records/decoration'
import { same } from '@/common/value'
import { listStyleOf } from './widgets/goods/listStyles'

type Settings<Name extends string> = Partial<Record<Name, Length>>
type Measured = Widget<
  Settings<'articletype' | 'cubestyle' | 'goodsdata' | 'goodsnum' | 'goodsscroll' | 'hideMemberCard' | 'imgheight' | 'imgwidth' | 'liverstyle' | 'maintext' | 'num_row' | 'rownum' | 'showSub' | 'subtext'>,
  Settings<'betweenmargin' | 'height' | 'imgheight' | 'imgwidth' | 'liststyle' | 'listtype' | 'margininside' | 'padding' | 'pagenum' | 'ratio' | 'rownum' | 'scrollstyle' | 'titlealign'>,
  Settings<'id' | 'imgheight' | 'text' | 'title'>
>
/** About how high a widget is, in rpx, before it is drawn. */
export type Height = number | ((widget: Measured) => number)

/** What is missing, or no number, counts 0. */
export const size = (value?: Length) => Number(value) || 0
export const margins = ({ style }: Measured) => size(style.margintop) + size(style.marginbottom)
export const paddings = ({ style }: Measured) => size(style.paddingtop) + size(style.paddingbottom)
/**
 * The left margin is also the right one: `box` in `useWidget` writes three lengths, and CSS takes
 * the fourth from the second. A margin of 30 leaves 690.
 */
export const innerWidth = ({ style }: Measured) => 750 - 2 * size(style.marginleft)
/**
 * A part-filled row is as high as a full one: 7 entries in 3 columns make 3 rows. Missing or zero
 * columns count as 1, which avoids dividing by zero.
 */
export const rowsOf = ({ data }: Measured, columns?: Length) => Math.ceil(data.length / (size(columns) || 1))

export const withMargins = (height: number): Height => widget => height + margins(widget)
/** Where the server chooses the entries, a few are expected. */
export const rowsOfHeight = (row: number): Height => widget => (widget.data.length || 3) * (row + size(widget.style.betweenmargin)) + margins(widget)

const GAP = 20

export function goodsList(widget: Measured) {
  const { params, style, data } = widget
  const scrolls = same(params.goodsscroll, 1)
  const { columns, height } = listStyleOf(String(style.liststyle), scrolls)
  // With `goodsdata` 0 the entries at hand count; otherwise `goodsnum` does, unless it is missing
  // or 0.
  const count = same(params.goodsdata, 0) ? data.length : size(params.goodsnum) || data.length
  // Gaps lie between rows, so the last is taken off: 5 goods in 2 columns, each 500 high, give 520
  // * 3 - 20 = 1540.
  return (scrolls ? height : (height + GAP) * Math.ceil(count / columns) - GAP) + margins(widget)
}

/** A list, or one row of cards this high that scrolls sideways. */
export function activityGoods(scrolling: number): Height {
  return widget => {
    const count = Math.min(widget.data.length, size(widget.params.goodsnum) || Infinity)
    return (widget.style.listtype === 'scroll' ? scrolling : 308 * count + 88) + margins(widget)
  }
}

export function cube(widget: Measured) {
  const { params, style } = widget
  const cells = { cell_two: 2, cell_three: 3 }[String(params.cubestyle)]
  if (!cells) return innerWidth(widget) + margins(widget)
  // Two columns, an inner width of 750, 10 between them and pictures 200 wide and 100 high: a cell
  // is 370 by 185, so 3 entries in 2 rows give 370.
  return rowsOf(widget, cells) * (innerWidth(widget) - size(style.margininside) * (cells - 1)) / cells * size(params.imgheight) / (size(params.imgwidth) || 1) + margins(widget)
}

export const banner: Height = widget => (size(widget.style.imgheight) || 274) + margins(widget)

export function iconMenu(widget: Measured) {
  const { style, data } = widget
  // `pagenum` caps the rows of one page. 10 entries with `rownum` 4 and `pagenum` 2 show 2 of 3
  // rows; 10 exceeds 8, so there are pages and 174 * 2 + 46 = 394, or 364 when `scrollstyle` is 0.
  const rows = Math.min(size(style.pagenum) || 1, rowsOf(widget, style.rownum))
  const hasPages = !same(style.scrollstyle, 0) && data.length > rows * size(style.rownum)
  return 174 * rows + (hasPages ? 46 : 16) + margins(widget)
}

/** By live style: the columns, and the height of a row. */
const liveRows: Record<string, [columns: number, row: number]> = {
  big_pic: [1, 530],
  cell_two: [2, 490],
  cell_two_long: [2, 610],
  list: [1, 260],
  title_pic: [3, 694],
}

export function liveRooms(widget: Measured) {
  const [columns, row] = liveRows[String(widget.params.liverstyle)] ?? [1, 0]
  return row * rowsOf(widget, columns) + margins(widget)
}

/** Pictures with words below them, in a row under a heading. */
export function pictureRow(widget: Measured) {
  const { params, style, data } = widget
  const words = [params.maintext, params.subtext].filter(Boolean).length
  const heading = words && (words === 2 && style.titlealign === 'flex-column' ? 78 : 50)
  const [title, text] = [data.some(entry => entry.title), data.some(entry => entry.text)]
  // A single entry with a title or a text makes the whole row higher. One heading, titles and
  // texts, without paddings: 2 * (125 + 50 + 20 + 17 + 10) = 444.
  return 2 * (125 + paddings(widget) + heading + (title ? 20 : 0) + (text ? 17 : 0) + (title && text ? 10 : 0))
}

const fieldHeights: Record<string, number> = { pictures: 272, multilinetext: 208, radios: 312, checkboxes: 312, timerange: 284, daterange: 284, datetimerange: 284 }

export const formFields = ({ data }: Measured) => data.reduce((sum, { id }) => sum + (fieldHeights[String(id)] ?? 96), 0)

export function articles(widget: Measured) {
  const { params, style, data } = widget
  const twoColumns = size(params.articletype) !== 1 && size(style.listtype) === 0
  const row = size(params.articletype) === 1 ? 582 : [527, 204, 459, 374][size(style.listtype)] ?? 527
  // An empty list counts as 3 entries, which in two columns is 2 rows: 2 * 527 = 1054.
  return Math.ceil((data.length || 3) / (twoColumns ? 2 : 1)) * row + margins(widget)
}

/** A second line makes them higher. */
export const tabs = ({ params }: Measured) => same(params.showSub, 1) ? 118 : 80
