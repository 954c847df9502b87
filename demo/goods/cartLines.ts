/*
 * Turns one priced line into the row that the cart answers with. Numbers, strings and empty
 * strings are mixed on purpose, so a field's form shouldn't be evened out. The price arrives
 * already worked out, and price and activity_price both repeat it.
 */
import type { PricedLine } from './cartPrices'
import type { cartLine } from '@/api/records/cartLine'
import type { Sent } from '@/common/read'
import { toldOf } from './cart'
import { products } from './goods'

/** A line as the server writes it, with the mixed forms of a real answer. */
export function sentLine({ id, goods_id, option_id, total, selected, store, product, option, price, deal }: PricedLine): Sent<typeof cartLine> {
  // A line whose goods is no longer sold has no product, yet its title and picture are still
  // shown, so they come from the full list. There is_lose_efficacy becomes 1.
  const { title, picture, row, options, stock } = product ?? products.find(({ id }) => id === goods_id)!
  const { buy_limit, single_min_buy, single_max_buy } = toldOf({ id: goods_id }).ext_field
  return {
    id,
    goods_id,
    option_id,
    total,
    is_selected: selected,
    sub_shop_id: store,
    title,
    thumb: `goods/${picture}.png`,
    option_title: option?.items.map(({ title }) => title).join('，') ?? '',
    price: price.toFixed(2),
    activity_price: price.toFixed(2),
    goods_unit: '件',
    stock: String(option?.stock ?? stock),
    type: String(row.type ?? 0),
    cross_warehouse: row.type === 13 ? `${Number(goods_id) < 400 ? '宁波' : '郑州'}保税仓` : '',
    buy_button_status: row.buy_button_status,
    is_lose_efficacy: product ? '0' : 1,
    is_reelect: options.length && !option ? '1' : 0,
    buy_perm: row.perm_buy === false ? 0 : '1',
    buy_limit: Number(buy_limit),
    single_min_buy: single_min_buy || '',
    single_max_buy: String(single_max_buy || ''),
    activity_type: deal ? [deal] : '',
  }
}
