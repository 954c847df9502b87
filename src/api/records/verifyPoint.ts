import type { Reads } from '@/common/read'
import { number, or, record, text } from '@/common/read'

/** A place where buyers pick up their goods, or have them verified. */
export const verifyPoint = record({
  id: text,
  title: text,
  province: text,
  city: text,
  area: text,
  address: text,
  latitude: text,
  longitude: text,
  /** In metres; -1 while the buyer's place isn't known. */
  distance: or(number, -1),
  mobile: text,
})
export interface VerifyPoint extends Reads<typeof verifyPoint> {}
