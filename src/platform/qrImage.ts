import { encode } from 'uqr'

/** Pixels for each square of a code, sharp enough to be enlarged. */
const SQUARE = 12

/** Draws a text as a QR code and gives the picture's address; null for one that is too long. */
export function qrImage(text: string) {
  try {
    const { data, size } = encode(text, { border: 2 })
    const canvas = Object.assign(document.createElement('canvas'), { width: size * SQUARE, height: size * SQUARE })
    const pen = canvas.getContext('2d')!
    data.forEach((row, y) => row.forEach((isDark, x) => {
      pen.fillStyle = isDark ? '#000' : '#fff'
      pen.fillRect(x * SQUARE, y * SQUARE, SQUARE, SQUARE)
    }))
    return canvas.toDataURL()
  }
  catch {
    return null
  }
}
