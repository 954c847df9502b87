/** The app's element is 750rpx wide; see build/rpx.ts for lengths in stylesheets. */
const WIDTH = 750

/** A length for an inline style. */
export const rpx = (length: number) => `${length / WIDTH * 100}cqw`

const pixels = () => document.getElementById('app')!.clientWidth / WIDTH

export const parsePx = (length: number) => length * pixels()
export const realPx2rpx = (length: number) => Math.round(Math.trunc(length) / pixels())
