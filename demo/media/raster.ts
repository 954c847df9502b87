import { Buffer } from 'node:buffer'
import sharp from 'sharp'

const inner = /data:image\/webp;base64,([^"]+)/g
const rasters = new Map<string, Promise<Buffer>>()

async function draw(drawing: string) {
  // Drawings inside a drawing can be read as PNG alone.
  const things = await Promise.all(Array.from(drawing.matchAll(inner), ([, data = '']) => sharp(Buffer.from(data, 'base64')).png().toBuffer()))
  const readable = drawing.replace(inner, () => `data:image/png;base64,${things.shift()!.toString('base64')}`)
  return sharp(Buffer.from(readable)).webp().toBuffer()
}

/** A drawing as the picture that a shop would upload: phones show it sooner. */
export function raster(drawing: string) {
  const known = rasters.get(drawing) ?? draw(drawing)
  rasters.set(drawing, known)
  return known
}
