import type { Flag, LatestOrder, Length, Notice, Widget } from '@/api/records/decoration'
import type { LinkEntry } from '@/api/records/links'
import { decorateApi } from '@/api/decorateApi'
import { media } from '@/api/http/media'
import { notice as readNotice } from '@/api/records/decoration'
import { same } from '@/common/value'
import { rowsFrom } from '../../rowsFrom'

interface NoticeSettings {
  /** "1" shows lines written for this widget, others the shop's notices. */
  noticedata?: Flag
  /** The number of an icon, or "custom" for the picture. */
  noticestyle?: string
  noticeimg?: string
  /** Seconds that each line stays. */
  speed?: Length
}
export type NoticeWidget = Widget<NoticeSettings, { color?: string, background?: string }, Notice>

const quiet = { errorToast: false }

export async function notice({ params, data }: Widget<NoticeSettings>) {
  return same(params.noticedata, 1) ? { data: data.map(readNotice) } : rowsFrom(await decorateApi.getNotices({}, quiet), row => row)
}

export type DanmuWidget = Widget<LinkEntry & {
  /** "0" for a strip with corners, others for round ends. */
  style?: string
}, { top?: Length, color?: string, background?: string, opacity?: Length }, ReturnType<typeof readOrder>>

function readOrder({ nickname, imgurl, second }: LatestOrder) {
  return { nickname, avatar: media(imgurl), age: second > 60 ? `${Math.floor(second / 60)}分钟前` : '刚刚' }
}

export async function danmu() {
  return rowsFrom(await decorateApi.getLatestOrders({}, quiet), readOrder)
}
