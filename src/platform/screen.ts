/** The app's element is 750rpx wide; see build/rpx.ts for lengths in stylesheets. */
const WIDTH = 750

/** A length for an inline style. */
export const rpx = (length: number) => `${length / WIDTH * 100}cqw`

const pixels = () => document.getElementById('app')!.clientWidth / WIDTH

export const parsePx = (length: number) => length * pixels()
export const realPx2rpx = (length: number) => Math.round(Math.trunc(length) / pixels())

/** Of many tabs in a row that scrolls sideways, the current one comes to the middle. */
export function centreCurrent(row: HTMLElement | null) {
  const tab = row?.querySelector('[aria-current=true]')?.getBoundingClientRect()
  if (!row || !tab) return
  const { left, width } = row.getBoundingClientRect()
  row.scrollBy({ left: tab.left + tab.width / 2 - left - width / 2 })
}
