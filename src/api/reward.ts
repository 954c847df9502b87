/** What a paid order earns its buyer. */
export interface ShoppingReward {
  send_type: unknown
  coupon_info: unknown
  ecard_coupon_info: unknown
  credit: unknown
  balance: unknown
  /** JSON text. */
  red_package?: string
  log_id: unknown
  reward_array: unknown
  popup_type: number | string
}
