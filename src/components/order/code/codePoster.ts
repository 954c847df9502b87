/*
 * Draws a poster on a canvas, with the title above a QR code and the code and note below it, and
 * saves it as a picture. A toast tells how it ended.
 */
import { saveImage } from '@/platform/album'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'

const WIDTH = 600
const HEIGHT = 820
const SIDE = 420

export interface CodePoster {
  title: string
  /** The QR code's address. */
  picture: string
  code: string
  note: string
}

async function draw({ title, picture, code, note }: CodePoster) {
  const qr = Object.assign(new Image(), { src: picture })
  // The picture must be decoded before it is drawn, or the canvas would stay blank there.
  await qr.decode()
  const canvas = Object.assign(document.createElement('canvas'), { width: WIDTH, height: HEIGHT })
  const pen = canvas.getContext('2d')!
  pen.fillStyle = '#fff'
  pen.fillRect(0, 0, WIDTH, HEIGHT)
  // Centred: (600 - 420) / 2 leaves 90 on either side, and the square reaches from 160 down to
  // 580.
  pen.drawImage(qr, (WIDTH - SIDE) / 2, 160, SIDE, SIDE)

  pen.textAlign = 'center'
  const write = (text: string, y: number, size: number, colour = '#212121') => {
    Object.assign(pen, { font: `${size}px sans-serif`, fillStyle: colour })
    // Text wider than 536 is squeezed to fit.
    pen.fillText(text, WIDTH / 2, y, WIDTH - 64)
  }
  write(title, 100, 40)
  write(code, 660, 44)
  write(note, 740, 26, '#969696')
  return canvas.toDataURL()
}

/** Puts a code among the phone's pictures, with what it is for. */
export async function savePoster(poster: CodePoster) {
  const isSaved = await withLoading(draw(poster).then(saveImage, () => false), '保存中...')
  toast(isSaved ? '保存成功' : '保存失败')
}
