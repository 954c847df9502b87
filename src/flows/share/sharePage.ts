import type { OpenPage } from '@/runtime/pages'
import { share } from '@/platform/share'
import { toast } from '@/runtime/toast'
import { config } from '@/settings'
import { sharePayload } from './sharePayload'

/** Hands a page to the phone's share sheet; on a phone without one its link is copied. */
export async function sharePage(page: OpenPage) {
  const { title, desc, path } = sharePayload(page)
  if (await share({ title, text: desc, url: config.wap_url + path }) === 'copied') toast('链接已复制')
}
