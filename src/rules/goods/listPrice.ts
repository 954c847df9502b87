import { lowest } from './priceRange'

/** In yuan; the server writes large amounts as "1.5万". */
export const worth = (amount: string) => Number.parseFloat(amount) * (amount.endsWith('万') ? 10000 : 1)

/** A list price that is no higher than the price is no discount, and isn't shown. */
export const isDiscount = (listPrice: string, price: string) => worth(listPrice) > worth(lowest(price))
