/*
 * Pairs the paths of order pictures with their drawings: white line icons for the states, a drawn
 * map for the courier, and stamps for codes that can't be used any more. The state patterns are
 * built from a table of file names.
 */
import { createRequire } from 'node:module'
import { getIconData, iconToSVG } from '@iconify/utils'
import { emoji, mark, stamp, svg } from './drawings'

/**
 * An ES module has no require of its own, so one is made to load the JSON, once for all icons.
 */
const set = createRequire(import.meta.url)('@iconify-json/tabler/icons.json')

/** White lines, to lie on the shop's colour. */
function sign(name: string) {
  const icon = getIconData(set, name)
  // Tabler icons are drawn on a grid of 24, so a scale of 4 fills the 96. Their lines take
  // currentColor, which the group sets to white.
  return icon ? svg(96, 96, `<g color="#fff" transform="scale(4)">${iconToSVG(icon).body}</g>`) : ''
}

/**
 * Each key must be the whole file name up to the dot.
 */
const states: Record<string, string> = {
  fukuan: 'wallet',
  hexiao: 'qrcode',
  chengtuan: 'users-group',
  fahuo: 'package',
  shouhuo: 'truck-delivery',
  wancheng: 'circle-check',
  guanbi: 'circle-x',
}

/** What a courier's own page shows. */
function courierMap() {
  // Laid out at 960 by 2400 and halved, so coordinates inside the group are twice those of the
  // picture.
  return svg(480, 1200, `<g transform="scale(.5)"><rect width="960" height="2400" fill="#eef1ec"/><g fill="none" stroke="#fff" stroke-width="46"><path d="M-20 260 980 455M-20 860 980 738M200-20l70 1240M590-20l-50 1240"/></g>
    <path d="M247 800 225 310 560 375" fill="none" stroke="#2f82ff" stroke-width="12" stroke-linejoin="round"/>
    ${emoji('motor-scooter', 100, 226, 430)}${emoji('house', 100, 566, 350)}${emoji('convenience-store', 100, 250, 830)}
    <rect x="24" y="960" width="702" height="180" rx="24" fill="#fff"/><text x="64" y="1034" font-size="36" font-weight="600">骑手正在送货</text><text x="64" y="1094" font-size="28" fill="#8b9099">距您 1.2 公里，预计 12 分钟后送达</text></g>`)
}

/** The state of an order, and of the code that it is picked up with. */
export const orderPictures: [RegExp, (path: string) => string][] = [
  ...Object.entries(states).map(([state, icon]): [RegExp, () => string] => [new RegExp(`^order/${state}\\.`), () => sign(icon)]),
  [/^order\/revice_goods/, () => mark('package')],
  [/^order\/courier/, courierMap],
  [/^writeoff\/nsucess/, () => stamp('已核销')],
  [/^writeoff\/back/, () => stamp('已退款')],
  [/^writeoff\/timeout/, () => stamp('已过期')],
]
