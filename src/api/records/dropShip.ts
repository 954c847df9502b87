import type { Reads } from '@/common/read'
import { record, text } from '@/common/read'
import { recipient } from './recipient'

/** Who sends a parcel in a buyer's name, and who gets it. */
export const dropShipInfo = record({
  id: text,
  /** "1" for a sender alone: the order's own address gets the parcel. */
  type: text,
  seller_name: text,
  seller_mobile: text,
  ...recipient,
  address_code: text,
  /** What the buyer typed. */
  drop_ship_string: text,
})
/** What one kind doesn't need may be missing. */
export interface DropShipInfo extends Partial<Reads<typeof dropShipInfo>> {}
