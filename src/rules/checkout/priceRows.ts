import type { Amount } from '@/common/price'
import { cutPrice, formatMoney } from '@/common/price'

/** A line of what makes up a price. */
export interface PriceRow {
  title: string
  /** With its sign. */
  amount: string
  note?: string
}

/** What the shop calls its ways to pay and to deliver. */
export interface PriceWords {
  credit_text: string
  balance_text: string
  /** Gift cards, and the cards that are exchanged for goods. */
  card_title: string
  tihuoka: string
  intracity: string
}

export interface PriceFacts {
  /** What makes up the price, by the server's names. */
  prices: Partial<Record<string, string>>
  order: { extra_discount_rules_package: { workDiscount?: { inner_type?: number } } }
  words: PriceWords
}

export interface PriceRule<Facts = PriceFacts> {
  title: string | ((facts: Facts) => string)
  /** Nothing where the row doesn't belong to the price. */
  amount: (facts: Facts) => string | false | undefined
  note?: (facts: Facts) => string | undefined
}

/** The rows of a price, in the order of their table. */
export function priceRows<Facts>(table: PriceRule<Facts>[], facts: Facts) {
  return table.flatMap(({ title, amount, note }): PriceRow[] => {
    const written = amount(facts)
    return written ? [{ title: typeof title === 'string' ? title : title(facts), amount: written, note: note?.(facts) }] : []
  })
}

/** How an amount is written: as the server does, without needless zeros, or with two decimals. */
type Form = (amount: Amount) => string
export const asSent: Form = String
export const short: Form = formatMoney
export const cents: Form = cutPrice

function ruleWhere(isShown: (amount: string) => boolean) {
  return (title: PriceRule['title'], name: string, form = asSent): PriceRule =>
    ({ title, amount: ({ prices: { [name]: amount = '' } }) => isShown(amount) && `-￥${form(amount)}` })
}

/** A part of the price that takes something off. */
export const above0 = ruleWhere(amount => Number(amount) > 0)
/** One that shows as soon as the server names it, be it with 0.00. */
export const named = ruleWhere(amount => amount !== '' && amount !== '0')

export const creditTitle = ({ words }: PriceFacts) => `${words.credit_text}抵扣`
export const balanceTitle = ({ words }: PriceFacts) => `${words.balance_text}抵扣`
export const giftCardTitle = ({ words }: PriceFacts) => words.card_title
export const pickCardTitle = ({ words }: PriceFacts) => `${words.tihuoka}优惠`

export const workDiscount: PriceRule = {
  ...named('', 'workDiscount', short),
  title: ({ order: { extra_discount_rules_package: { workDiscount } } }) => `${workDiscount?.inner_type === 0 ? '群友' : '好友'}优惠：`,
}
