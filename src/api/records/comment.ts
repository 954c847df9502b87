import type { Reads } from '@/common/read'
import { json, listOf, number, record, text } from '@/common/read'

/** What a buyer says of a goods. */
export const comment = record({
  id: text,
  avatar: text,
  nickname: text,
  member_level_name: text,
  /** Stars, up to 5. */
  level: number,
  create_time: text,
  content: text,
  /** What was bought. */
  option_title: text,
  images: json(listOf(text)),
  /** The shop's answer. */
  reply_content: text,
})
export interface Comment extends Reads<typeof comment> {}
