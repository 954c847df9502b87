/*
 * Sends taps on pictures, titles, menus and notices to the link that the shop set. Most entries go
 * through `follow`, which also handles contact links; a few use `asWritten`, which turns off
 * `fill`. Banners and notices have a fallback for entries without a link: a picture preview and
 * the notice's detail page.
 */
import type { Flag } from '@/api/records/decoration'
import type { LinkEntry } from '@/api/records/links'
import { same } from '@/common/value'
import { auto } from '@/router/navigate'
import { useSettingStore } from '@/store/setting'
import { asWritten, follow } from './follow'

/**
 * Widgets name the same thing differently: `target_url` here, `link_url` in `ButtonLink`. Each
 * handler picks the field that its widget sends.
 */
interface MenuLink { target_url?: string, wxappid?: string }
interface ButtonLink { link_url?: string, wxappid?: string }

const followItem = ({ item }: { item: LinkEntry }) => follow(item)

/** Pictures, words and menus lead where the shop says. */
export const links = {
  'banner/clickImg': async ({ items, index, ...slide }: LinkEntry & { items: string[], index: number }) => {
    // A link wins over the preview.
    if (slide.linkurl) return follow(slide)
    // With the preview setting off, a slide without a link does nothing.
    if (!useSettingStore().systemSetting.basic.photo_preview) return
    // Imported on demand, so the preview code is fetched only when a picture is really opened.
    const { previewImage } = await import('@/components/media/previewImage')
    return previewImage(items, index)
  },
  'picture/clickItem': follow,
  'pictures/clickItem': follow,
  'cube/clickItem': follow,
  'hot_area/clickItem': follow,
  'title/clickSubtitle': follow,
  'listmenu/clickSubtitle': follow,
  'icongroup/clickItem': follow,
  'followbar/clickBtn': follow,
  'menu/clickItem': followItem,
  'menu2/clickItem': followItem,
  'danmu/clickItem': ({ params }: { params: LinkEntry }) => follow(params),
  'notice/clickNotice': ({ params, item }: { params: { noticedata?: Flag }, item: LinkEntry & { id: string } }) =>
    item.linkurl || same(params.noticedata, 1) ? follow(item) : auto({ path: '/pagesOthers/notice/detail', query: { id: item.id } }),
  'article/detail': ({ item: { id } }: { item: { id: string } }) => auto({ path: '/pagesArticle/detail/index', query: { id } }),
  'advs/clickImg': ({ target_url, wxappid }: MenuLink) => asWritten(target_url, wxappid),
  'diymenu/clickItem': ({ target_url, wxappid }: MenuLink) => asWritten(target_url, wxappid),
  'layer/clickItem': ({ link_url, wxappid }: ButtonLink) => asWritten(link_url, wxappid),
  'customer/clickItem': ({ params: { customer, link_url, wxappid } }: { params: ButtonLink & { customer?: string } }) =>
    customer !== 'wx' && asWritten(link_url, wxappid),
}
