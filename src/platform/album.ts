import { shrinkPicture } from './picture'

/** A picture or a video that the buyer chose. */
export interface Medium {
  /** An address that is good until the app is closed. */
  path: string
  /** Bytes. */
  size: number
}

/** As sharp as a phone shows it, and small enough to send. */
const LONGEST = 1600

function choose(accept: string, multiple = false): Promise<File[]> {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept, multiple, hidden: true })
  document.body.append(input)
  return new Promise<File[]>(resolve => {
    input.onchange = () => resolve([...input.files ?? []])
    input.oncancel = () => resolve([])
    input.click()
  }).finally(() => input.remove())
}

async function compress(file: File): Promise<Medium> {
  const path = URL.createObjectURL(file)
  // A moving picture would stand still afterwards.
  const smaller = file.type === 'image/gif' ? null : await shrinkPicture(path, LONGEST, file.type)
  if (!smaller || smaller.size >= file.size) return { path, size: file.size }
  URL.revokeObjectURL(path)
  return { path: URL.createObjectURL(smaller), size: smaller.size }
}

/** Pictures from the album or the camera; none when the buyer thinks better of it. */
export async function chooseImage(most = 1): Promise<Medium[]> {
  const files = await choose('image/*', most > 1)
  return Promise.all(files.slice(0, most).map(compress))
}

function lengthOf(path: string): Promise<number> {
  return new Promise(resolve => {
    const video = document.createElement('video')
    video.onloadedmetadata = () => resolve(video.duration)
    video.onerror = () => resolve(0)
    video.src = path
  })
}

export async function chooseVideo(): Promise<Medium & { seconds: number } | null> {
  const [file] = await choose('video/*')
  if (!file) return null
  const path = URL.createObjectURL(file)
  return { path, size: file.size, seconds: await lengthOf(path) }
}

/** Puts a picture among the phone's own. */
export async function saveImage(source: string): Promise<boolean> {
  try {
    const answer = await fetch(source)
    if (!answer.ok) return false
    const path = URL.createObjectURL(await answer.blob())
    Object.assign(document.createElement('a'), { href: path, download: '' }).click()
    setTimeout(() => URL.revokeObjectURL(path), 60000)
    return true
  }
  catch {
    return false
  }
}
