async function read(path: string): Promise<HTMLImageElement | null> {
  const picture = new Image()
  picture.src = path
  return picture.decode().then(() => picture, () => null)
}

/** Null for a picture that can't be read; so with the next. */
export async function getImgSize(path: string) {
  const picture = await read(path)
  return picture && { path, width: picture.naturalWidth, height: picture.naturalHeight }
}

/** A copy whose longer side has at most so many pixels. */
export async function shrinkPicture(path: string, longest = 100, type = 'image/png'): Promise<Blob | null> {
  const picture = await read(path)
  if (!picture) return null
  const { naturalWidth, naturalHeight } = picture
  const scale = Math.min(1, longest / Math.max(naturalWidth, naturalHeight))
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(naturalWidth * scale)
  canvas.height = Math.round(naturalHeight * scale)
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height)
  return new Promise(resolve => canvas.toBlob(resolve, type, 0.8))
}
