import type { CartShop } from '@/api/records/cart'
import type { CartLine } from '@/api/records/cartLine'
import { goTogether } from './crossBorder'
import { whyBlocked } from './whyBlocked'

/** What decides beside a line itself whether it can be ordered. */
export interface CartContext {
  /** Of a chain: the store in which the buyer shops. */
  store?: string
  /** Of a mall of merchants: whose goods are selected; empty or "0" while none are. */
  merchant?: string
  /** The shop also sells goods from abroad. */
  crossBorder?: boolean
  selected: CartLine[]
}

/** Another store of the chain sells it. */
export const isElsewhere = ({ sub_shop_id }: Pick<CartLine, 'sub_shop_id'>, { store }: Pick<CartContext, 'store'>) => store !== undefined && sub_shop_id !== store

/** What is selected already can be given up. */
export function canSelect(line: CartLine, context: CartContext) {
  const { merchant, crossBorder, selected } = context
  if (whyBlocked(line) || isElsewhere(line, context)) return false
  const isOthers = crossBorder && Number(merchant) && line.sub_shop_id !== merchant
  return line.is_selected || (!isOthers && goTogether([line, ...selected]))
}

export function canSelectShop({ id, groups }: CartShop, context: CartContext) {
  return !context.crossBorder && !isElsewhere({ sub_shop_id: id }, context) && !groups.some(({ lines }) => lines.some(whyBlocked))
}

export function canSelectAll(shops: CartShop[], { merchant, crossBorder }: CartContext) {
  const lines = shops.flatMap(({ groups }) => groups).flatMap(({ lines }) => lines)
  return !lines.some(whyBlocked) && goTogether(lines) && !(crossBorder && merchant !== undefined)
}
