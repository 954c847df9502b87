import { isWebAddress } from '@/common/link'
import { config } from '@/settings'

/** An uploaded file, as the server or the shop's decorations name it. */
export type Medium = string | { type: string, path: string } | null | undefined
type Kind = 'picture' | 'video'

/** The shop's own place for uploaded files, if it has one, and what asks it for smaller pictures. */
export const shopStorage = { attachmentUrl: '', attachmentSuffix: '' }

/** The full address of an uploaded file. */
export function tomedia(path: string, kind: Kind = 'picture'): string {
  if (isWebAddress(path) || /^(?:data|blob):/.test(path)) return path
  if (path.startsWith('/')) return config.public_url + path.slice(1)
  const { attachmentUrl, attachmentSuffix } = shopStorage
  if (!attachmentUrl) return config.attachment_url + path
  return attachmentUrl + path + (kind === 'picture' && attachmentSuffix ? `?${attachmentSuffix}` : '')
}

function withSources(tag: string, kind: Kind) {
  return (html: string) =>
    html.replace(new RegExp(`(<${tag}\\b[^>]*?\\ssrc=)(["'])(.*?)\\2`, 'gi'), (_, before: string, quote: string, path: string) =>
      before + quote + media(path, '', kind) + quote)
}

/** The shop's HTML, whose pictures or videos get their full addresses. */
export const richMedia = withSources('img', 'picture')
export const richMediaVideo = withSources('video', 'video')

/** What to show for an uploaded file; the fallback's address, or nothing, when there is none. */
export function media(medium: Medium, fallback = '', kind?: Kind): string {
  const path = typeof medium === 'string' ? medium : medium?.path
  if (!path) return fallback && tomedia(fallback)
  return path.includes('<img') ? richMedia(path) : tomedia(path, kind)
}

/** The address of a picture that belongs to the app. */
export function staticImg(path: string, fallback = ''): string {
  const picture = path || fallback
  return picture.startsWith('/') || isWebAddress(picture) ? picture : config.wap_dist_url + picture
}
