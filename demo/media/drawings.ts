import { Buffer } from 'node:buffer'
import { readdirSync, readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { dirname, join } from 'node:path'
import sharp from 'sharp'

const require = createRequire(import.meta.url)
const folder = join(dirname(require.resolve('@lobehub/fluent-emoji-3d/package.json')), 'assets')
const files = new Set(readdirSync(folder))
const names: Record<string, string> = require('@iconify-json/fluent-emoji-flat/chars.json')
/** The picture of each emoji by its name; the files are called after its code. */
const pictures = new Map(Object.entries(names).map(([code, name]) => [name, [`${code}.webp`, `${code}-fe0f.webp`].find(file => files.has(file))]))

/** Soft grounds: light, deeper, and a dark tone for words. */
const palettes = [
  ['#fff3e2', '#ffd9a8', '#8a4b08'],
  ['#ffeceb', '#ffc9c4', '#9b2c22'],
  ['#eef8ea', '#c9e8bd', '#2f6b21'],
  ['#e9f4fd', '#bfdff7', '#1c5a8a'],
  ['#f4effc', '#d9c9f5', '#553094'],
  ['#fdf0f6', '#f8cbe0', '#94295f'],
  ['#f3f6ec', '#dbe6b8', '#5a6a1c'],
  ['#e8f7f5', '#b5e4dd', '#16665c'],
] as const

function paletteOf(name: string) {
  const sum = Array.from(name).reduce((total, letter) => (total * 31 + letter.charCodeAt(0)) % 9973, 7)
  return palettes[sum % palettes.length]!
}

const escape = (text: string) => text.replace(/[<>&"]/g, sign => `&#${sign.charCodeAt(0)};`)

export const isEmoji = (name: string) => Boolean(pictures.get(name))

const fileOf = (name: string) => join(folder, pictures.get(name)!)

export function emoji(name: string, size: number, x: number, y: number) {
  const data = isEmoji(name) && readFileSync(fileOf(name), 'base64')
  return data ? `<image x="${x - size / 2}" y="${y - size / 2}" width="${size}" height="${size}" href="data:image/webp;base64,${data}"/>` : ''
}

export function svg(width: number, height: number, body: string) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="PingFang SC,Noto Sans CJK SC,Microsoft YaHei,sans-serif">${body}</svg>`
}

function ground(width: number, height: number, [light, deep]: readonly string[], radius = 0) {
  return `<defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs>
  <rect width="${width}" height="${height}" rx="${radius}" fill="url(#g)"/>`
}

/** A thing on a soft ground. Goods have real pictures, as in any shop: they cost a browser less than drawings. */
export async function product(name: string) {
  const palette = paletteOf(name)
  const back = svg(600, 600, `${ground(600, 600, palette)}
    <circle cx="300" cy="290" r="215" fill="#fff" opacity=".55"/><ellipse cx="300" cy="466" rx="130" ry="15" fill="${palette[2]}" opacity=".14"/>`)
  const thing = await sharp(fileOf(name)).resize(350).toBuffer()
  return sharp(Buffer.from(back)).composite([{ input: thing, left: 125, top: 119 }]).webp().toBuffer()
}

/** Words and a thing: side by side in a wide picture, one above the other in a square or tall one. */
export function banner(name: string, title: string, subtitle: string, width = 750, height = 360) {
  const palette = paletteOf(name + title)
  const side = Math.min(width, height)
  const wide = width > height * 1.5
  const [x, y] = wide ? [width - side * 0.5, side * 0.5] : [width - side * 0.36, height - side * 0.34]
  const [left, top] = wide ? [side * 0.14, side * 0.48] : [side * 0.09, side * 0.2]
  const size = Math.min(Math.max(side / 7, 36), (wide ? width - side * 1.15 : width - left * 2) / Math.max(title.length, subtitle.length * 0.54))
  return svg(width, height, `${ground(width, height, palette)}
    <circle cx="${x}" cy="${y}" r="${side * (wide ? 0.42 : 0.3)}" fill="#fff" opacity=".5"/>${emoji(name, side * (wide ? 0.58 : 0.44), x, y)}
    <text x="${left}" y="${top}" font-size="${size}" font-weight="700" fill="${palette[2]}">${escape(title)}</text>
    <text x="${left}" y="${top + size * 1.2}" font-size="${size * 0.54}" fill="${palette[2]}" opacity=".75">${escape(subtitle)}</text>`)
}

/** A round picture of a person, a shop or a thing. */
export function portrait(name: string) {
  return svg(200, 200, `${ground(200, 200, paletteOf(name))}${emoji(name, 130, 100, 104)}`)
}

/** A thing alone, for marks and small pictures that lie on other grounds. */
export const mark = (name: string) => svg(200, 200, emoji(name, 176, 100, 100))

/** What a page shows when it has nothing to list. */
export function nothing(name: string) {
  return svg(400, 320, `<ellipse cx="200" cy="262" rx="132" ry="18" fill="#000" opacity=".05"/><circle cx="200" cy="150" r="112" fill="#f3f4f6"/>
    <g opacity=".85">${emoji(name, 132, 200, 156)}</g><circle cx="82" cy="78" r="9" fill="#e5e7eb"/><circle cx="322" cy="98" r="13" fill="#e5e7eb"/>`)
}

/** A quiet ground for words that the app lays over it. */
export function backdrop(name: string, width = 750, height = 420) {
  const palette = paletteOf(name)
  return svg(width, height, `${ground(width, height, palette)}
    <circle cx="${width * 0.86}" cy="${height * 0.12}" r="${height * 0.4}" fill="#fff" opacity=".28"/><circle cx="${width * 0.06}" cy="${height * 0.96}" r="${height * 0.46}" fill="#fff" opacity=".22"/>`)
}

/** Stands where a picture is still loading or missing. */
export function placeholder() {
  return svg(600, 600, `<rect width="600" height="600" fill="#f3f4f6"/>
  <g fill="none" stroke="#d3d7dd" stroke-width="14" stroke-linejoin="round"><path d="M205 250h190l16 160H189z"/><path d="M250 250v-20a50 50 0 0 1 100 0v20"/></g>`)
}

/** A round mark with a word, as on goods that are sold out. */
export function stamp(word: string) {
  return svg(200, 200, `<circle cx="100" cy="100" r="92" fill="#000" opacity=".55"/>
  <text x="100" y="114" font-size="38" font-weight="600" text-anchor="middle" fill="#fff">${escape(word)}</text>`)
}

/** A small coloured corner with a word. */
export function tag(word: string, colour: string) {
  return svg(88, 40, `<rect width="88" height="40" rx="8" fill="${colour}"/>
  <text x="44" y="28" font-size="24" text-anchor="middle" fill="#fff">${escape(word)}</text>`)
}

export const cross = () => svg(64, 64, '<path d="M18 18l28 28M46 18L18 46" stroke="#8b9099" stroke-width="5" stroke-linecap="round"/>')
