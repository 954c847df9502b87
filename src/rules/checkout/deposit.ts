import type { ConfirmedOrder } from '@/api/records/checkout'

const PRESALE = 1
const WITH_DEPOSIT = 0

/** The rule of a presale that takes a deposit first. */
export function depositRule({ activity_type, extra_discount_rules_package: { presell } }: Pick<ConfirmedOrder, 'activity_type' | 'extra_discount_rules_package'>) {
  return activity_type === PRESALE && presell?.presell_type === WITH_DEPOSIT ? presell : undefined
}
