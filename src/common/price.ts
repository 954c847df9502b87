import { cut } from './text'

/** Money as the server writes it: 12, "12.50", "1.5万". */
export type Amount = number | string

/** The digits after the point, two at least; "万" stays with them. */
export function priceDecimal(amount: Amount): string {
  const [, digits] = cut(String(amount), '.')
  return digits ? digits.padEnd(2, '0') : `00${String(amount).endsWith('万') ? '万' : ''}`
}

/** Splits an amount for display in two sizes. Works on its text, so no digit is lost to rounding. */
export function formatPrice(amount: Amount | null | undefined) {
  if (amount == null) return { integer: '', decimal: '' }
  const [integer] = cut(String(amount), '.')
  return { integer: integer.replace('万', '') || '0', decimal: priceDecimal(amount) }
}

/** With two decimals. Further ones are cut, never rounded: 8.2 is 8.20, "5.559" is 5.55. */
export function cutPrice(amount: Amount) {
  const { integer, decimal } = formatPrice(amount)
  return `${integer}.${decimal.slice(0, 2)}`
}

interface MoneyStyle {
  /** Writes 12345 as 1.23万 ("cut") or 1.2345万 ("full"). */
  wan?: 'cut' | 'full'
  /** Always two decimals. */
  fixed2?: boolean
}

/** An amount on one line. A range shows its lower end. */
export function money(amount: Amount | null | undefined, { wan, fixed2 }: MoneyStyle = {}): string {
  const text = String(amount ?? '')
  const value = Number.parseFloat(text)
  if (text.endsWith('万')) return text
  if (Number.isNaN(value)) return wan ? '0' : text
  if (!wan || value < 10000) return fixed2 ? value.toFixed(2) : String(value)
  const [whole, digits] = cut(String(value), '.')
  return `${Number(`${whole.slice(0, -4)}.${wan === 'cut' ? whole.slice(-4, -2) : whole.slice(-4) + digits}`)}万`
}

/** An amount without needless zeros. */
export const formatMoney = (amount: Amount | null | undefined) => money(amount)

/** A range whose two ends are equal is one price. */
export function formartOptPrice(range: string, separator = '-') {
  const [lowest, highest] = cut(range, separator)
  return lowest === highest || Number(lowest) === Number(highest) ? lowest : range
}
