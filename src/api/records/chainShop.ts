import type { Reads } from '@/common/read'
import { record, text } from '@/common/read'

/** One store of a chain. */
export const chainShop = record({
  id: text,
  logo: text,
  name: text,
  business_time: text,
  province: text,
  city: text,
  area: text,
  address: text,
  /** Metres from the buyer; empty when the position isn't known. */
  distance: text,
  telephone: text,
  lng: text,
  lat: text,
  /** Where orders of this store are picked up. */
  verify_point: record({ id: text }),
})
export interface ChainShopInfo extends Reads<typeof chainShop> {}
