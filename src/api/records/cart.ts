import type { GroupActivity } from './cartActivity'
import type { CartLine } from './cartLine'
import type { Reader, ReadFields, Sent } from '@/common/read'
import { anything, flag, isObject, listOf, mapOf, number, record, shaped, text } from '@/common/read'
import { groupActivity } from './cartActivity'
import { cartLine } from './cartLine'

const shopHead = { id: text, name: text, logo: text, is_self_shop: flag }

/** A merchant, or a store of a chain. Any other mall is one of them, without a name. */
export interface CartShop<Line = CartLine> extends ReadFields<typeof shopHead> {
  groups: CartGroup<Line>[]
}

/** Lines that an activity holds together, or those without one. */
export interface CartGroup<Line = CartLine> {
  activity?: GroupActivity
  lines: Line[]
  /** What the buyer took of the activity's trade-ins. */
  tradeIns: Line[]
}

interface SentLines<Line> { goods: Line[], cart_exchange_goods?: Line[] }
type SentGroup<Line> = SentLines<Line> & Sent<typeof groupActivity>
type SentShop<Line> = { goods_list: Line[] | SentGroup<Line>[] } & Partial<Record<keyof typeof shopHead, string | number>>

const entriesOf = listOf(anything)
const has = (name: string) => (entry: unknown) => isObject(entry) && name in entry

/** The server sends shops, groups without shops, or mere lines. */
export function cartShops<Line, Forms>(line: Reader<Line, Forms>): Reader<CartShop<Line>[], Forms[] | SentGroup<Forms>[] | SentShop<Forms>[]> {
  const lines = shaped(record({ goods: listOf(line), cart_exchange_goods: listOf(line) }), ({ goods, cart_exchange_goods }) => ({ lines: goods, tradeIns: cart_exchange_goods }))
  const group = (value: unknown) => ({ activity: groupActivity(value), ...lines(value) })

  function groups(value: unknown) {
    const entries = entriesOf(value)
    if (!entries.length) return []
    return entries.some(has('goods')) ? entries.map(group) : [group({ goods: entries })]
  }
  const shop = shaped(record({ ...shopHead, goods_list: groups }), ({ goods_list, ...head }) => ({ ...head, groups: goods_list }))

  return value => {
    const entries = entriesOf(value)
    if (!entries.length) return []
    return entries.some(has('goods_list')) ? entries.map(shop) : [shop({ goods_list: entries })]
  }
}

const counted = { total: number }

/** The cart as the server tells it. */
export const cart = {
  list: cartShops(cartLine),
  /** What can't be had any more. */
  lose_list: listOf(cartLine),
  /** The merchant whose goods are selected. */
  select_sub_shop_id: text,
  has_cross_goods: flag,
  has_other_goods: flag,

  /** Pieces and kinds that are selected, and what they cost. */
  selected_num: number,
  selected_goods: number,
  all_selected: flag,
  total_price: number,

  /** Of a quick buy: what is missing for an order, what a reduction saves, and how many lie in the cart by goods and by category. */
  quick_price_limit: number,
  full_reduce_price: number,
  quick_goods: mapOf(record(counted)),
  quick_category: mapOf(record({ ...counted, children: mapOf(record(counted)) })),
}
export interface Cart extends ReadFields<typeof cart> {}
