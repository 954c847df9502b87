import { media } from '@/api/http/media'

/** What the shop chose to lie behind a widget: a colour, or a picture. */
export function backgroundOf(kind?: string, color?: string, picture?: string, standIn = ''): string | undefined {
  if (kind === 'color') return color
  const address = media(picture) || standIn
  return address ? `url("${address}") center / cover no-repeat` : undefined
}
