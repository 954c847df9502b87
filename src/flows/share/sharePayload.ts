import type { OpenPage } from '@/runtime/pages'
import { chosenStore } from '@/api/http/headers'
import { media } from '@/api/http/media'
import { encodeParams } from '@/api/http/url'
import { HOME } from '@/router/home'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'

const withQuery = (path: string, query: string) => query ? `${path}${path.includes('?') ? '&' : '?'}${query}` : path

/** What the buyer passes on of a page: its own words and link or the shop's, and who shared it. */
export function sharePayload({ route, shared }: Pick<OpenPage, 'route' | 'shared'>) {
  const { systemSetting: { share }, is_chain_shop } = useSettingStore()
  const { userInfo } = useLoginStore()
  const { title, desc, image, path, query = route.query } = shared()
  const { meta } = route
  const store = is_chain_shop && chosenStore()
  // Strangers can't open what needs a login or a phone.
  const home = meta.needLogin || meta.bindSence || share.link_type === '1' || !share.link
  const sharer = { ...(userInfo.id && { inviter_id: userInfo.id }), ...(store && { ss_id: store }) }
  return {
    title: title || share.title || (meta.title ?? meta.bar ?? ''),
    desc: desc || share.description,
    imageUrl: media(image || share.logo),
    path: withQuery(path ?? (home ? HOME : share.link), encodeParams({ ...query, ...sharer })),
  }
}
