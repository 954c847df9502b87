import type { LatestOrder, Length, LinkEntry, Notice, Widget } from '@/api/records/decoration'
import type { Flag } from '@/api/records/settings'
import { decorateApi } from '@/api/decorateApi'
import { media } from '@/api/http/media'
import { same } from '@/common/value'
import { rowsFrom } from './rowsFrom'

export type NoticeWidget = Widget<{
  /** "1" shows lines written for this widget, others the shop's notices. */
  noticedata?: Flag
  /** The number of an icon, or "custom" for the picture. */
  noticestyle?: string
  noticeimg?: string
  /** Seconds that each line stays. */
  speed?: Length
}, { color?: string, background?: string }, Notice>

const quiet = { errorToast: false }

export async function notice({ params, data }: NoticeWidget) {
  return same(params.noticedata, 1) ? { data } : rowsFrom(await decorateApi.getNotices({}, quiet), row => row)
}

export type DanmuWidget = Widget<LinkEntry & {
  /** "0" for a strip with corners, others for round ends. */
  style?: string
}, { top?: Length, color?: string, background?: string, opacity?: Length }, ReturnType<typeof readOrder>>

function readOrder({ nickname, imgurl, second }: LatestOrder) {
  const age = Math.trunc(Number(second) || 0)
  return { nickname, avatar: media(imgurl), age: age > 60 ? `${Math.floor(age / 60)}分钟前` : '刚刚' }
}

export async function danmu() {
  return rowsFrom(await decorateApi.getLatestOrders({}, quiet), readOrder)
}
