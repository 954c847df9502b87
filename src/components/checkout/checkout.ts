import type { InjectionKey } from 'vue'
import type { ConfirmedOrder } from '@/api/records/checkout'
import type { Deductions, ShopChoices } from '@/rules/checkout/orderChoices'
import { inject, provide } from 'vue'

/**
 * The conversation about an order that is about to be paid: the blocks show the server's last answer, the buyer
 * changes a choice, the page asks again. The page provides it.
 */
export interface Checkout {
  readonly order: Pick<ConfirmedOrder, 'shops' | 'activity_return_data' | 'extra_price_package' | 'extra_discount_rules_package' | 'select_coupon_id' | 'max_deduction_credit' | 'max_deduction_credit_money' | 'max_deduction_balance'>
  readonly choices: Deductions
  /** What was settled with a merchant, or with the shop itself. */
  settledWith: (shop?: string) => ShopChoices
  choose: (choices: Partial<Deductions>) => unknown
  settle: (choices: Partial<ShopChoices>, shop?: string) => unknown
  /** Asks what the order costs now; after a choice that changes it. */
  again: () => unknown
}

const checkoutKey: InjectionKey<Checkout> = Symbol('checkout')

export const provideCheckout = (checkout: Checkout) => provide(checkoutKey, checkout)

export function useCheckout() {
  const checkout = inject(checkoutKey)
  if (!checkout) throw new Error('Only a block of an order can ask for it')
  return checkout
}
