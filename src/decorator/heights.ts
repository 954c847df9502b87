import type { Widget } from '@/api/decoration'

type Settings = Record<string, unknown>
type Measured = Widget<Settings, Settings, Settings>
type Rule = number | ((widget: Measured) => number)

/** What is missing, or no number, counts 0. */
const size = (value: unknown) => Number(value) || 0
const margins = ({ style }: Measured) => size(style.margintop) + size(style.marginbottom)
const innerWidth = ({ style }: Measured) => 750 - 2 * size(style.marginleft)
const rowsOf = ({ data }: Measured, columns: unknown) => Math.ceil(data.length / (size(columns) || 1))

const withMargins = (height: number): Rule => widget => height + margins(widget)
const list = (row: number): Rule => widget => widget.data.length * (row + size(widget.style.betweenmargin)) + margins(widget)
const wide = (ratio: number): Rule => widget => innerWidth(widget) / ratio + margins(widget)

/** By list style: the columns, the height of a row, and that of the one row that scrolls sideways. */
const goodsLists: Record<string, [columns: number, row: number, scrolling: number]> = {
  'block one': [1, 450, 404],
  'block two': [2, 472, 440],
  'block': [2, 472, 440],
  'block three': [3, 346, 320],
  'list': [1, 312, 0],
}

function goods(widget: Measured) {
  const [columns, row, scrolling] = goodsLists[String(widget.style.liststyle)] ?? [2, 472, 0]
  return (size(widget.params.goodsscroll) === 1 ? scrolling : row * rowsOf(widget, columns)) + margins(widget)
}

function activityGoods(scrolling: number): Rule {
  return widget =>
    (widget.style.listtype === 'scroll' ? scrolling : 156 * widget.data.length + 49) + margins(widget)
}

function cube(widget: Measured) {
  const { params, style } = widget
  const cells = { cell_two: 2, cell_three: 3 }[String(params.cubestyle)]
  if (!cells) return 54 + margins(widget)
  return (innerWidth(widget) - size(style.margininside) * (cells - 1)) / cells * size(params.imgheight) / (size(params.imgwidth) || 1)
}

function pictures2({ params, style, data }: Measured) {
  const words = [params.maintext, params.subtext].filter(Boolean).length
  const heading = words && (words === 2 && style.titlealign === 'flex-column' ? 78 : 50)
  const [title, text] = [data.some(entry => entry.title), data.some(entry => entry.text)]
  return 2 * (125 + size(style.paddingtop) + size(style.paddingbottom) + heading + (title ? 20 : 0) + (text ? 17 : 0) + (title && text ? 10 : 0))
}

const fieldHeights: Record<string, number> = { pictures: 272, multilinetext: 208, radios: 312, checkboxes: 312, timerange: 284, daterange: 284, datetimerange: 284 }
const articleRows = [240, 100, 268, 182]

/** About how high the widgets of a page's body are, in rpx, before they are drawn. */
const heights: Partial<Record<string, Rule>> = {
  goods,
  tabbar: ({ params }) => size(params.showSub) === 0 ? 80 : 118,
  swipergoods: ({ style, data }) => 2 * (size(style.paddingtop) + size(style.paddingbottom) + (data.length > 3 ? 533 : data.length ? 311 : 120)),
  presell: activityGoods(247),
  seckill: activityGoods(278),
  groups: activityGoods(302),
  groupsRebate: activityGoods(302),
  groupsFission: activityGoods(302),
  coupon: ({ params, data: { length } }) => size(params.num_row) === 4 ? 204 : Math.max(0, 262 * length - 48),

  banner: ({ style }) => size(style.imgheight) || 284,
  topBanner: ({ style }) => size(style.imgheight) ? size(style.imgheight) + (size(style.bannerStyle) ? 128 : 0) : 284,
  picture: ({ style, data }) => data.reduce((sum, { imgheight }) =>
    sum + 2 * size(style.paddingtop) + Math.min(423, size(imgheight) * (750 - 2 * size(style.paddingleft)) / 750), 0),
  pictures: ({ style }) => 292 + 2 * size(style.paddingtop),
  pictures2,
  cube,
  hot_area: widget => innerWidth(widget) * size(widget.style.imgheight) / (size(widget.style.imgwidth) || 1) + margins(widget),
  tile: wide(347 / 210),
  tileGoods: wide(347 / 306),

  title: ({ style }) => 80 + 2 * size(style.paddingtop),
  richtext: 122,
  line: ({ style }) => size(style.height) + 2 * size(style.padding),
  blank: ({ style }) => size(style.height),
  notice: 66,
  search: ({ style }) => 60 + 2 * size(style.paddingtop),
  menu: ({ style, data }) => (size(style.pagenum) === 2 ? 346 : 173) + (data.length > size(style.rownum) ? 30 : 0),
  menu2: ({ style }) => 80 + size(style.margintop),
  listmenu: ({ data }) => 96 * data.length,
  icongroup: widget => 170 * rowsOf(widget, widget.params.rownum),
  blockgroup: widget => 232 * rowsOf(widget, widget.params.rownum),
  article: widget => {
    const style = size(widget.style.listtype)
    return rowsOf(widget, style ? 1 : 2) * (size(widget.params.articletype) === 1 ? 158 : articleRows[style] ?? 158) + margins(widget)
  },
  video: ({ style }) => [394, 526, 702][size(style.ratio)] ?? 0,
  liver: 120,
  diyform: ({ data }) => data.reduce((sum, { id }) => sum + (fieldHeights[String(id)] ?? 96), 0),

  chainswitch: withMargins(70),
  chainlist: list(126),
  merchgroup: list(160),
  merchgroup2: list(160),
  merchantInfo: ({ params }) => size(params.styletype) === 1 ? 372 : 432,

  member: 280,
  credit: 494,
  distributor: 516,
  followpublicaccount: 84,
  bindmobile: withMargins(102),
  logout: withMargins(80),
  commission_sharecode: withMargins(96),
}

export function heightOf(widget: Widget): number {
  const rule = heights[widget.id] ?? 0
  return typeof rule === 'number' ? rule : rule(widget as Measured)
}

/** How many widgets of the list, from `start` on, fill a height in rpx; one at least while there are any. */
export function getComponentsLength(list: Widget[], height: number, start = 0) {
  let length = start
  for (let filled = 0; filled < height && length < list.length; length++) filled += heightOf(list[length]!)
  return length
}
