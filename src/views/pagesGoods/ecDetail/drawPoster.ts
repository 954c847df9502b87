/*
 * Loads the picture of the goods and the code side by side, paints them with the price and the
 * title on a canvas, and returns it as a PNG data URL. The text keeps to the room left of the
 * code.
 */
import type { EcGoodsDetail } from '@/api/records/ecGoodsDetail'
import { media, staticImg } from '@/api/http/media'
import { qrImage } from '@/platform/qrImage'

const [WIDTH, HEIGHT, EDGE, CODE] = [750, 980, 40, 200]
const SIDE = WIDTH - 2 * EDGE

async function load(src: string) {
  // Without permission to read it, the drawing couldn't be saved.
  const image = Object.assign(new Image(), { crossOrigin: 'anonymous', src })
  // Waits until the picture can be painted; a rejection here is what makes drawPoster fail.
  await image.decode()
  return image
}

/**
 * Breaks between any two letters, as Chinese has no blanks to break at. It measures in the pen's
 * current font, so that must be set before the call.
 */
function linesOf(text: string, width: number, pen: CanvasRenderingContext2D) {
  return Array.from(text).reduce((lines, letter) => {
    const line = lines.at(-1)! + letter
    return pen.measureText(line).width > width ? [...lines, letter] : [...lines.slice(0, -1), line]
  }, [''])
}

/** Draws the goods with its title, its price and a code that leads to it. Fails when one of the pictures can't be had. */
export async function drawPoster({ title, price, thumb_list: [thumb] }: EcGoodsDetail, link: string) {
  const [goods, code] = await Promise.all([load(media(thumb) || staticImg('replace/goods.png')), load(qrImage(link) ?? '')])
  const canvas = Object.assign(document.createElement('canvas'), { width: WIDTH, height: HEIGHT })
  const pen = canvas.getContext('2d')!
  pen.fillStyle = '#fff'
  pen.fillRect(0, 0, WIDTH, HEIGHT)

  const { naturalWidth, naturalHeight } = goods
  const cut = Math.min(naturalWidth, naturalHeight)
  // Cuts the largest square from the middle, so nothing is stretched: 1000 × 600 gives a side of
  // 600 from x 200, y 0.
  pen.drawImage(goods, (naturalWidth - cut) / 2, (naturalHeight - cut) / 2, cut, cut, EDGE, EDGE, SIDE, SIDE)
  pen.drawImage(code, WIDTH - EDGE - CODE, HEIGHT - EDGE - CODE, CODE, CODE)

  // 670 - 200 - 40 = 430, so text from x 40 ends by 470 and the code starts at 510.
  const room = SIDE - CODE - EDGE
  const write = (text: string, y: number) => pen.fillText(text, EDGE, y, room)
  Object.assign(pen, { font: 'bold 48px sans-serif', fillStyle: '#ff3c29' })
  write(`￥${price}`, 790)
  Object.assign(pen, { font: '32px sans-serif', fillStyle: '#212121' })
  const [first = '', second = '', ...rest] = linesOf(title, room, pen)
  write(first, 860)
  // The ellipsis can make the line wider than it was measured; the maximum width in write then
  // squeezes it.
  write(rest.length ? `${second}…` : second, 908)
  return canvas.toDataURL()
}
