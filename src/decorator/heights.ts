/*
 * Estimates how much room widgets take before they are drawn, from their settings and the entries
 * they hold so far. `heightOf` looks up a rule by widget id, either a fixed number or a function
 * of the widget, and `getComponentsLength` adds these heights up until a given height is filled.
 * Settings may be missing or come as text, so the rules pass them through `size` before they
 * calculate.
 */
import type { Widget } from '@/api/records/decoration'
import { same } from '@/common/value'
import { listStyleOf } from './widgets/goods/listStyles'

type Settings = Record<string, unknown>
type Measured = Widget<Settings, Settings, Settings>
type Rule = number | ((widget: Measured) => number)

/** What is missing, or no number, counts 0. */
const size = (value: unknown) => Number(value) || 0
const margins = ({ style }: Measured) => size(style.margintop) + size(style.marginbottom)
/**
 * The screen is 750 rpx wide, and `marginleft` counts for both sides: 24 leaves 702.
 */
const innerWidth = ({ style }: Measured) => 750 - 2 * size(style.marginleft)
/**
 * A last row that isn't full counts whole: 7 entries in 3 columns make 3 rows. Missing columns
 * count as one, which also avoids a division by 0.
 */
const rowsOf = ({ data }: Measured, columns: unknown) => Math.ceil(data.length / (size(columns) || 1))

const withMargins = (height: number): Rule => widget => height + margins(widget)
/** Where the server chooses the entries, a few are expected. */
const list = (row: number): Rule => widget => (widget.data.length || 3) * (row + size(widget.style.betweenmargin)) + margins(widget)
/**
 * `ratio` is width to height, so a larger one gives a lower widget.
 */
const wide = (ratio: number): Rule => widget => innerWidth(widget) / ratio + margins(widget)

const GAP = 20

/**
 * A scrolling list is one row high. Otherwise the gap stands between rows but not below the last:
 * 5 goods in 2 columns make 3 rows, 3 * (height + 20) - 20. With `goodsdata` 0 the entries in
 * `data` count; else `goodsnum` does, or the entries again when it is missing or 0.
 */
function goods(widget: Measured) {
  const { params, style, data } = widget
  const scrolls = same(params.goodsscroll, 1)
  const { columns, height } = listStyleOf(String(style.liststyle), scrolls)
  const count = same(params.goodsdata, 0) ? data.length : size(params.goodsnum) || data.length
  return (scrolls ? height : (height + GAP) * Math.ceil(count / columns) - GAP) + margins(widget)
}

/**
 * `scrolling` is the height when the goods stand in one scrolling row. In a list, `goodsnum` caps
 * the entries, and a missing one or 0 sets no limit: 4 entries with `goodsnum` 2 give 308 * 2 + 88
 * = 704, plus margins.
 */
function activityGoods(scrolling: number): Rule {
  return widget => {
    const count = Math.min(widget.data.length, size(widget.params.goodsnum) || Infinity)
    return (widget.style.listtype === 'scroll' ? scrolling : 308 * count + 88) + margins(widget)
  }
}

function cube(widget: Measured) {
  const { params, style } = widget
  const cells = { cell_two: 2, cell_three: 3 }[String(params.cubestyle)]
  // Any other style is taken as a square, as high as it is wide.
  if (!cells) return innerWidth(widget) + margins(widget)
  // The gaps between cells go off the width first, then the picture's proportions give the height.
  // Three cells with 15 between them on 750 are (750 - 30) / 3 = 240 wide; a picture of 100 by 200
  // makes them 480 high.
  return (innerWidth(widget) - size(style.margininside) * (cells - 1)) / cells * size(params.imgheight) / (size(params.imgwidth) || 1) + margins(widget)
}

const banner: Rule = widget => (size(widget.style.imgheight) || 274) + margins(widget)

function menu(widget: Measured) {
  const { style, data } = widget
  // `pagenum` is the most rows that show at once, `rownum` the entries in a row. With 2 and 4, 10
  // entries would need 3 rows but get 2; as 10 is more than 8 there are further pages, which gives
  // 174 * 2 + 46 = 394 before margins.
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

function liver(widget: Measured) {
  // An unknown style has row height 0, so just the margins count.
  const [columns, row] = liveRows[String(widget.params.liverstyle)] ?? [1, 0]
  return row * rowsOf(widget, columns) + margins(widget)
}

function pictures2({ params, style, data }: Measured) {
  const words = [params.maintext, params.subtext].filter(Boolean).length
  // No heading takes no room; the two texts need 78 when stacked, and 50 covers the other cases.
  const heading = words && (words === 2 && style.titlealign === 'flex-column' ? 78 : 50)
  const [title, text] = [data.some(entry => entry.title), data.some(entry => entry.text)]
  // The sum is doubled at the end, paddings included. With titles and texts but no heading or
  // padding it is 2 * (125 + 20 + 17 + 10) = 344.
  return 2 * (125 + size(style.paddingtop) + size(style.paddingbottom) + heading + (title ? 20 : 0) + (text ? 17 : 0) + (title && text ? 10 : 0))
}

const fieldHeights: Record<string, number> = { pictures: 272, multilinetext: 208, radios: 312, checkboxes: 312, timerange: 284, daterange: 284, datetimerange: 284 }

function article(widget: Measured) {
  const { params, style, data } = widget
  // `articletype` 1 overrides `listtype`. Otherwise `listtype` picks the row height, and 0 or a
  // missing one also means two columns: while no articles are there, the 3 expected ones take 2
  // rows of 527.
  const twoColumns = size(params.articletype) !== 1 && size(style.listtype) === 0
  const row = size(params.articletype) === 1 ? 582 : [527, 204, 459, 374][size(style.listtype)] ?? 527
  return Math.ceil((data.length || 3) / (twoColumns ? 2 : 1)) * row + margins(widget)
}

const tabs: Rule = ({ params }) => same(params.showSub, 1) ? 118 : 80

/** About how high the widgets of a page's header and body are, in rpx, before they are drawn. */
const heights: Partial<Record<string, Rule>> = {
  goods,
  tabbar: tabs,
  // Without goods the last part falls away; 4 goods add 28 and two rows of 357.
  swipergoods: ({ style, data }) => size(style.paddingtop) + size(style.paddingbottom) + 200 + (data.length && 28 + 357 * Math.ceil(data.length / 3)),
  presell: activityGoods(499),
  seckill: activityGoods(499),
  groups: activityGoods(603),
  groupsRebate: activityGoods(603),
  groupsFission: activityGoods(603),
  groupsgoods: widget => 28 + 523 * rowsOf(widget, listStyleOf(String(widget.style.liststyle)).columns),
  // Without coupons this is 0, margins included. `num_row` 4 puts them all in one height of 156;
  // otherwise 3 coupons take 238 * 3 - 24 = 690.
  coupon: widget => widget.data.length && (size(widget.params.num_row) === 4 ? 156 : 238 * widget.data.length - 24) + margins(widget),

  banner,
  topBanner: banner,
  // Pictures stand below one another, each scaled to the width left by its padding and capped at
  // 423: a height of 400 with `paddingleft` 75 becomes 400 * 600 / 750 = 320.
  picture: ({ style, data }) => data.reduce((sum, { imgheight }) =>
    sum + 2 * size(style.paddingtop) + Math.min(423, size(imgheight) * (750 - 2 * size(style.paddingleft)) / 750), 0),
  pictures: ({ style }) => 292 + 2 * size(style.paddingtop),
  pictures2,
  cube,
  hot_area: widget => innerWidth(widget) * size(widget.style.imgheight) / (size(widget.style.imgwidth) || 1) + margins(widget),
  tile: wide(347 / 210),
  tileGoods: widget => 390 * innerWidth(widget) / 750 + 218 + margins(widget),

  title: ({ style }) => 50 + size(style.paddingtop) + size(style.paddingbottom),
  richtext: 122,
  line: ({ style }) => size(style.height) + 2 * size(style.padding),
  blank: ({ style }) => size(style.height),
  notice: withMargins(66),
  search: ({ style }) => 60 + 2 * size(style.paddingtop),
  fixedsearch: 92,
  topmenu: tabs,
  menu,
  menu2: withMargins(80),
  listmenu: widget => 96 * widget.data.length + margins(widget),
  icongroup: widget => 170 * rowsOf(widget, widget.params.rownum) + margins(widget),
  blockgroup: widget => 232 * rowsOf(widget, widget.params.rownum),
  article,
  video: widget => innerWidth(widget) / ([16 / 9, 4 / 3, 1][size(widget.style.ratio)] ?? 16 / 9) + margins(widget),
  liver,
  // Goes by the id of the form's fields; a kind not in `fieldHeights` counts 96.
  diyform: ({ data }) => data.reduce((sum, { id }) => sum + (fieldHeights[String(id)] ?? 96), 0),

  chainswitch: withMargins(158),
  chainlist: list(180),
  merchgroup: list(400),
  merchgroup2: list(400),
  merchantInfo: 432,

  member: ({ params }) => size(params.hideMemberCard) ? 436 : 324,
  credit: withMargins(358),
  distributor: 808,
  bindmobile: withMargins(102),
  logout: withMargins(88),
  commission_sharecode: withMargins(180),
}

/**
 * A widget without a rule counts 0, so it fills nothing and the count in `getComponentsLength`
 * runs on past it.
 */
export function heightOf(widget: Widget): number {
  const rule = heights[widget.id] ?? 0
  return typeof rule === 'number' ? rule : rule(widget as Measured)
}

/** How many widgets of the list, from `start` on, fill a height in rpx; one at least while there are any. */
export function getComponentsLength(list: Widget[], height: number, start = 0) {
  // The result counts from the head of the list, `start` included. With heights 300, 500 and 400,
  // a height of 700 gives 2 from the start, as the widget that crosses the mark is still taken. A
  // height of 0 returns `start` itself.
  let length = start
  for (let filled = 0; filled < height && length < list.length; length++) filled += heightOf(list[length]!)
  return length
}
