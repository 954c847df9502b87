/*
 * Draws the posters of the shop's pages from data. homePicture looks a poster up by name and joins
 * three layers of markup, in which later parts cover earlier ones: the ground with its rings, the
 * things, then the words. A new poster needs only an entry in the table, whose key is the name to
 * ask for.
 */
import { emoji, svg } from './drawings'

/**
 * Places and sizes are in the poster's own units, counted from its upper left corner, so they have
 * to be set anew when the width or height changes.
 */
interface Poster {
  width: number
  height: number
  /** From the upper left to the lower right. */
  ground: [from: string, to: string]
  /** The middle of the rings on the ground. */
  light: [x: number, y: number]
  /** From the back to the front: an emoji, its size, its middle, and by how many degrees it leans. */
  things: [name: string, size: number, x: number, y: number, lean?: number][]
  /** A title, a line below it, and what looks like a button. */
  words?: [title: string, text: string, call: string]
}

/**
 * A shared size for posters to spread, after which they add their own fields. Without the cast,
 * light would widen to number[] and no longer fit the pair that Poster asks for.
 */
const banner = { width: 702, height: 360, light: [540, 186] as [number, number] }
const tall = { width: 345, height: 425, light: [200, 290] as [number, number] }
const low = { width: 345, height: 206, light: [256, 124] as [number, number] }

/** What the shop's designer drew for its pages. */
const posters: Record<string, Poster> = {
  'spring-tea': {
    ...banner,
    ground: ['#0e5a48', '#5db08b'],
    things: [['leaf-fluttering-in-wind', 72, 404, 66, -18], ['herb', 150, 646, 118, 22], ['herb', 104, 420, 250, -24], ['teacup-without-handle', 226, 534, 188]],
    words: ['明前龙井', '头采嫩芽 · 今春第一口鲜', '尝鲜价 168 元'],
  },
  'cherries': {
    ...banner,
    ground: ['#d7600c', '#ffc566'],
    things: [['blueberries', 108, 420, 246, -10], ['strawberry', 128, 646, 238, 14], ['cherries', 234, 538, 146, 4]],
    words: ['车厘子自由', '智利空运直达 · 坏果包赔', '整点抢 68 元'],
  },
  'camping': {
    ...banner,
    ground: ['#223f6b', '#78b2dc'],
    things: [['evergreen-tree', 132, 652, 140], ['evergreen-tree', 92, 414, 180], ['tent', 232, 538, 190], ['flashlight', 84, 652, 264, -12]],
    words: ['去山野住一晚', '露营好物 · 满 199 减 30', '现在出发'],
  },
  'newcomer': {
    width: 702,
    height: 200,
    ground: ['#e8392b', '#ff8f5e'],
    light: [596, 104],
    things: [['coin', 58, 466, 56, -14], ['coin', 42, 680, 156, 12], ['red-envelope', 104, 514, 122, -12], ['wrapped-gift', 156, 602, 100, 6]],
    words: ['新人礼包 50 元', '', '立即领取'],
  },
  'tea-table': {
    ...tall,
    ground: ['#eaf4e2', '#b5d7a2'],
    things: [['herb', 118, 84, 334, -20], ['teapot', 190, 222, 296], ['teacup-without-handle', 96, 92, 372]],
  },
  'orchard': { ...low, ground: ['#fff0e0', '#ffc796'], things: [['tangerine', 72, 196, 150, -8], ['grapes', 84, 306, 150, 10], ['peach', 104, 252, 124]] },
  'kitchen': { ...low, ground: ['#e9f2fb', '#b4d3ef'], things: [['salt', 62, 190, 148, -10], ['shallow-pan-of-food', 128, 266, 130]] },
  'orchard-head': {
    ...banner,
    ground: ['#d7600c', '#ffc566'],
    things: [['mango', 120, 420, 236, -12], ['watermelon', 140, 640, 236, 10], ['peach', 196, 534, 150]],
    words: ['时令鲜果', '清晨采摘 · 次日到家', '坏果包赔'],
  },
  'tea-head': {
    ...banner,
    ground: ['#0e5a48', '#5db08b'],
    things: [['herb', 130, 650, 110, 22], ['hot-beverage', 130, 430, 220, -6], ['teapot', 220, 556, 190]],
    words: ['茶与咖啡', '一杯热的 · 慢慢喝', '第二件半价'],
  },
}

function ground({ width, height, ground: [from, to], light: [x, y] }: Poster) {
  // The radii follow the shorter side: 360 gives 280.8, 201.6 and 129.6. The rings lie over each
  // other, so the ground gets lighter towards the middle.
  const rings = [0.78, 0.56, 0.36].map(part => `<circle cx="${x}" cy="${y}" r="${Math.min(width, height) * part}" fill="#fff" opacity=".1"/>`)
  return `<defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
    <rect width="${width}" height="${height}" fill="url(#g)"/>${rings.join('')}`
}

function lettering({ height, ground: [from], words }: Poster) {
  // Posters such as tea-table and kitchen are pictures only.
  if (!words) return ''
  const [title, text, call] = words
  // The baseline of the title, from which the rest is measured. At a height of 360 it is 144, with
  // the text at 190 and the button from 220 to 266. Without a text the block is lower and the
  // button moves up: at 200 the title is at 88 and the button starts at 112.
  const top = height / 2 - (text ? 36 : 12)
  // SVG doesn't fit a box to its text, so the width is estimated: 24 for a letter beyond z, such
  // as a Chinese one, 14 for digits and spaces, and 48 for the two ends. '尝鲜价 168 元' comes to 166
  // + 48 = 214.
  const button = Array.from(call).reduce((wide, letter) => wide + (letter > 'z' ? 24 : 14), 48)
  return `<g fill="#fffaf0"><text x="44" y="${top}" font-size="${text ? 54 : 40}" font-weight="700" letter-spacing="1">${title}</text>
    <text x="46" y="${top + 46}" font-size="24" opacity=".88">${text}</text>
    <rect x="44" y="${top + (text ? 76 : 24)}" width="${button}" height="46" rx="23"/></g>
    <text x="${44 + button / 2}" y="${top + (text ? 107 : 55)}" font-size="24" font-weight="600" text-anchor="middle" fill="${from}">${call}</text>`
}

export function homePicture(name: string) {
  const poster = posters[name]
  // A mistyped name fails here instead of giving an empty picture.
  if (!poster) throw new Error(`Nobody has drawn "${name}"`)
  // Each thing turns about its own middle, so leaning doesn't move it. An emoji name that isn't
  // known leaves an empty group.
  const things = poster.things.map(([thing, size, x, y, lean = 0]) => `<g transform="rotate(${lean} ${x} ${y})">${emoji(thing, size, x, y)}</g>`)
  return svg(poster.width, poster.height, ground(poster) + things.join('') + lettering(poster))
}
