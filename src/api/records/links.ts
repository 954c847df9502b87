import { text } from '@/common/read'

/** Where a tap on something leads that the shop has placed. */
export const linkEntry = {
  /** A page, a web address, "tel:…" or another of the links that the router knows. */
  linkurl: text,
  /** The mini program that a "wxapp:" link means. */
  wxappid: text,
  /** "wechat" opens a chat there in place of the link. */
  customer: text,
}
export type LinkEntry = { [Name in keyof typeof linkEntry]?: string }
