import type { Goods } from '@/api/records/goods'
import { isActivityGoods } from './activities'

/** What a goods says of showing its price; a price can also stand without one. */
export type PricedGoods = Partial<Pick<Goods, 'perm_price' | 'buy_button_status' | 'activities' | 'ext_field'>>

/** The shop's own words in place of a price; null when the price itself shows. In an activity it always does. */
export function priceText({ activities, buy_button_status, perm_price = true, ext_field }: PricedGoods = {}) {
  if (activities && isActivityGoods(activities)) return null
  if (buy_button_status) return ext_field?.buy_button_settings.price_text ?? ''
  return perm_price ? null : ext_field?.price_diy ?? ''
}
