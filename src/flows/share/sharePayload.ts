import type { RouteLocationNormalizedLoaded } from 'vue-router'
import { media } from '@/api/http/media'
import { encodeParams } from '@/api/http/url'
import { isOn, same } from '@/common/value'
import { onPhone } from '@/platform/storage'
import { HOME } from '@/router/home'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'

export interface SharePayload {
  title: string
  desc: string
  imageUrl: string
  /** A page of the app with its query. */
  path: string
}

const withQuery = (path: string, query: string) => query ? `${path}${path.includes('?') ? '&' : '?'}${query}` : path

/** What the buyer passes on of a page: the shop's own words, the shop's link, and who shared it. A path of the page's own gets the same query. */
export function sharePayload({ query, meta }: Pick<RouteLocationNormalizedLoaded, 'query' | 'meta'>, { path, ...own }: Partial<SharePayload> = {}): SharePayload {
  const { systemSetting: { share = {} }, is_chain_shop } = useSettingStore()
  const { userInfo } = useLoginStore()
  const store = is_chain_shop && onPhone.read('sub_shop_id')
  const passedOn = encodeParams({ ...query, ...(userInfo.id && { inviter_id: userInfo.id }), ...(store && { ss_id: store }) })
  // Strangers can't open what needs a login or a phone.
  const home = isOn(meta.needLogin) || Boolean(meta.bindSence) || same(share.link_type, 1) || !share.link
  return {
    title: share.title || (meta.title ?? meta.bar ?? ''),
    desc: share.description ?? '',
    imageUrl: media(share.logo),
    path: withQuery(path ?? (home ? HOME : share.link!), passedOn),
    ...own,
  }
}
