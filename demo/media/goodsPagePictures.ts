/*
 * Pairs patterns for picture paths with functions that draw an SVG for them. Activities that need
 * just a coloured ground come from a table of two colours, each drawn by slope; the others have a
 * drawing of their own. Some patterns overlap, and the narrower one stands first, as with
 * periodicBuy/periodicBuy before periodicBuy and shopping-reward-bg before shopping-reward, which
 * matters to a reader that takes the first match.
 */
import { slope } from './centrePictures'
import { banner, mark, svg } from './drawings'

/**
 * The name is the first digit in the path, and _hover marks the step as reached:
 * presell/icon2_hover gives a red 2. An icon path without a digit throws.
 */
function step(name: string, isReached: boolean) {
  return svg(200, 200, `<circle cx="100" cy="100" r="96" fill="${isReached ? '#ffe3dd' : '#f3f4f6'}"/>
  <text x="100" y="134" font-size="96" font-weight="700" text-anchor="middle" fill="${isReached ? '#ff3c29' : '#969696'}">${name}</text>`)
}

/**
 * The width is fixed: four characters at size 30 take 120 of the 160. The text goes into the
 * markup as it is, so it must not contain < or &.
 */
const words = (text: string) => svg(160, 48, `<rect width="160" height="48" rx="10" fill="#ff3c29"/><text x="80" y="34" font-size="30" text-anchor="middle" fill="#fff">${text}</text>`)

function bubble(text: string) {
  // The tip points up at x 56, and the body runs from y 24 to 88. Nine characters at size 28 take
  // 252 of its width of 304.
  return svg(320, 96, `<path d="M40 24l16-20 16 20h224a16 16 0 0 1 16 16v32a16 16 0 0 1-16 16H24A16 16 0 0 1 8 72V40a16 16 0 0 1 16-16z" fill="#ff6f29"/>
  <text x="160" y="66" font-size="28" text-anchor="middle" fill="#fff">${text}</text>`)
}

/** Two colours for each activity. */
const grounds: [RegExp, from: string, to: string][] = [
  [/^decorate\/seckill/, '#ff3c29', '#ff7a3d'],
  [/^decorate\/presell/, '#8553f2', '#b48bff'],
  [/^decorate\/groups_rebate/, '#ff5b2e', '#ff9a3d'],
  [/^decorate\/groups_fission/, '#7a45ee', '#b07bff'],
  [/^decorate\/groups\//, '#ff6a1f', '#ffa02e'],
  [/^decorate\/work_discount/, '#1572f6', '#58a6ff'],
  [/^decorate\/periodicBuy\/periodicBuy/, '#16a05a', '#5cc98a'],
  [/^decorate\/periodicBuy/, '#f1fbf5', '#ffffff'],
  [/^presell\/bg/, '#fff4f0', '#ffffff'],
  [/^memberCard\/goods-bg-1/, '#3b342e', '#6a5a4a'],
  [/^memberCard\/goods-bg-2/, '#fbe7c3', '#eec27e'],
  [/^ec\/btn-bg/, '#ff5b2e', '#ff9a3d'],
]

/** The pictures of the goods page. */
export const goodsPagePictures: [RegExp, (path: string) => string][] = [
  ...grounds.map(([pattern, from, to]): [RegExp, () => string] => [pattern, () => slope(750, 200, from, to)]),
  [/^presell\/full-text/, () => words('全款预售')],
  [/^presell\/icon/, path => step(/\d/.exec(path)![0], path.includes('_hover'))],
  [/^reward\/shopping-reward-bg/, () => svg(120, 72, '<circle cx="60" cy="36" r="56" fill="#ffd9d0" opacity=".35"/>')],
  [/^reward\/shopping-reward/, () => mark('wrapped-gift')],
  [/^commission\/layer/, () => bubble('分享给好友，一起赚')],
  [/^groupsRebate\/flow/, () => svg(48, 48, '<path d="M18 10l14 14-14 14" fill="none" stroke="#ccc" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>')],
  [/^groupsRebate\/order/, () => mark('package')],
  [/^ec\/goods-detail-example/, () => banner('magnifying-glass-tilted-left', '如何购买', '复制标题，到视频号小店中搜索', 750, 240)],
  [/^groupsRebate\/free/, () => mark('money-bag')],
]
