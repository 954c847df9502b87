import type { GoodsRow } from '@/api/records/goods'
import { isOn } from '@/common/value'
import { Goods_Activity } from './activities'

/** What a goods record says about showing its price. */
export interface PricedGoods extends Partial<Pick<GoodsRow, 'perm_price' | 'buy_button_status' | 'activities' | 'ext_field'>> {
  price_diy?: string
  buy_button_settings?: { price_text?: string }
}

/** The shop's own words in place of a price; null when the price itself shows. In an activity it always does. */
export function priceText({ activities, buy_button_status, buy_button_settings, perm_price, price_diy, ext_field }: PricedGoods = {}) {
  const running = new Map(Object.entries(activities ?? {}))
  if (Goods_Activity.some(name => running.get(name))) return null
  if (isOn(buy_button_status)) return ext_field?.buy_button_settings?.price_text || buy_button_settings?.price_text || ''
  if (isOn(perm_price ?? true)) return null
  return price_diy || ext_field?.price_diy || ''
}
