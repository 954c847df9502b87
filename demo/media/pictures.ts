import type { Buffer } from 'node:buffer'
import { renderSVG } from 'uqr'
import { backdrop, banner, isEmoji, mark, placeholder, portrait, product } from './drawings'
import { homePicture } from './homePictures'

const kinds: Record<string, (name: string) => Picture> = { backdrop, mark, member: portrait, qr: renderSVG }

/** A drawing, or a picture in WebP. */
export type Picture = string | Promise<Buffer>

/**
 * Pictures that the shop uploaded. Any drawing of the Fluent Emoji set can be had by its name:
 * "goods/teapot.png" on a soft ground, "mark/teapot.png" alone, "member/cook.png" as a portrait,
 * "qr/hello.png" as a QR code, "banner/teapot/春茶上市/明前龙井八折起.png" with words, and "banner-690x240/…" in another size.
 */
export function shopPicture(path: string): Picture {
  if (path === 'logo.png') return portrait('bento-box')
  const [kind = '', name = '', title = '', subtitle = ''] = path.replace(/\.\w+$/, '').split('/')
  if (kind === 'home') return homePicture(name)
  if (kind !== 'qr' && !isEmoji(name)) return placeholder()
  const [, width, height] = /^banner-(\d+)x(\d+)$/.exec(kind)?.map(Number) ?? []
  return kind.startsWith('banner') ? banner(name, title, subtitle, width, height) : (kinds[kind] ?? product)(name)
}
