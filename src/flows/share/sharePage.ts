import type { SharePayload } from './sharePayload'
import { share } from '@/platform/share'
import { toast } from '@/runtime/toast'
import { config } from '@/settings'

/** Hands a page to the phone's share sheet; on a phone without one its link is copied. */
export async function sharePage({ title, desc, path }: SharePayload) {
  if (await share({ title, text: desc, url: config.wap_url + path }) === 'copied') toast('链接已复制')
}
