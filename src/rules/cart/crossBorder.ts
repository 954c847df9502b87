import type { CartLine } from '@/api/records/cartLine'

const CROSS_BORDER = 13

type Line = Pick<CartLine, 'type' | 'cross_warehouse'>

/** Customs clear one parcel: goods from abroad go neither with others, nor with those of another warehouse. */
const parcelOf = ({ type, cross_warehouse }: Line) => type === CROSS_BORDER ? `abroad ${cross_warehouse}` : 'home'

export const goTogether = (lines: Line[]) => new Set(lines.map(parcelOf)).size < 2
