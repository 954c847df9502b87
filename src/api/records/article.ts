import type { Reads } from '@/common/read'
import { joined, number, record, text } from '@/common/read'

/** An article as lists have it; one of type "1" invites to an activity. */
export const article = record({
  id: text,
  type: text,
  title: text,
  /** Paths of its pictures. */
  cover: joined,
  read_number: number,
  thumps_up_number: number,
  activity_start_time: text,
  activity_end_time: text,
  province: text,
  city: text,
  area: text,
  detail: text,
  join_activity_count: number,
  today_sign_activity_count: number,
})
export interface Article extends Reads<typeof article> {}
