/** What stands before the first mark, and what after it; nothing after it when there is no mark. */
export function cut(text: string, mark: string): [before: string, after: string] {
  const at = text.indexOf(mark)
  return at < 0 ? [text, ''] : [text.slice(0, at), text.slice(at + mark.length)]
}

/** The codes that staff type in or scan to hand over goods. */
export const checkQRcord = (code: string) => /^\d{8}$/.test(code)
