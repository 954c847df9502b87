import type { SystemSetting } from '@/api/records/settings'

/** What rules need to know of the shop: its own words, and how it pays commissions. */
export interface ShopFacts extends Pick<SystemSetting, 'credit_text' | 'balance_text' | 'groups_fission'> {
  hasCommission: boolean
  /** Commissions are paid in credits too. */
  showCommissionIntegral: boolean
}
