import { copyText } from './clipboard'

/** Opens the phone's share sheet; a phone without one copies the link. Null when the buyer closes the sheet. */
export async function share(page: { title: string, text?: string, url: string }): Promise<'shared' | 'copied' | null> {
  if (!navigator.share) return await copyText(page.url) ? 'copied' : null
  try {
    await navigator.share(page)
    return 'shared'
  }
  catch {
    return null
  }
}
