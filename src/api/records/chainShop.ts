/** One store of a chain. */
export interface ChainShopInfo {
  id?: string
  logo: string
  name: string
  business_time: string
  province: string
  city: string
  area: string
  address: string
  /** Metres from the buyer; empty when the position isn't known. */
  distance: string
  telephone?: string
  lng?: number | string
  lat?: number | string
  /** Where orders of this store are picked up. */
  verify_point?: { id: string }
}
