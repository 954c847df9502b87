/*
 * Settles what stands in the place of the price, the most restrictive case first: goods sold
 * through the shop's own button get its words alone, a buyer without price permission gets other
 * words but may still see the sales, and the rest get a price or lots. The early returns keep
 * `goodsPrice` from being asked where no price may show.
 */
import type { GoodsPage } from '../goodsPage'
import { money } from '@/common/price'
import { isActivityGoods } from '@/rules/goods/activities'
import { WHOLESALE } from '@/rules/goods/cartTap'
import { goodsPrice } from '@/rules/goods/goodsPrice'
import { worth } from '@/rules/goods/listPrice'
import { lotPrices } from '@/rules/goods/lotPrices'
import { upTo999 } from '@/rules/goods/soldText'

/** What the goods page says of a price outside of activities. */
export interface ShownPrice {
  /** The shop's own, in place of a price. */
  words?: string
  /** "￥10.00-12.00" */
  price?: string
  /** Of wholesale goods, by their number. */
  lots?: ReturnType<typeof lotPrices>
  original?: string
  sales?: string
}

export function shownPrice({ detail, goods, view }: Pick<GoodsPage, 'detail' | 'goods' | 'view'>): ShownPrice {
  const { buy_button_status, original_price, type, wholesale_step_data, ext_field: { buy_button_settings, price_diy, show_sales } } = goods
  if (buy_button_status && !isActivityGoods(detail.activity)) return { words: buy_button_settings.price_text }

  const sales = show_sales && type !== WHOLESALE ? `销量${upTo999(goods.sales + goods.real_sales)}` : undefined
  if (!detail.perm.price) return { words: price_diy, sales }

  const price = goodsPrice(detail, view)
  // Wholesale goods that cost nothing hand `lotPrices` an empty list of steps, so the shop's
  // stepped prices don't stand beside a price of 0.
  const isFree = worth(price) === 0
  return {
    ...type === WHOLESALE
      ? { lots: lotPrices(goods, isFree ? [] : wholesale_step_data, money(price, { fixed2: true })) }
      : { price: `￥${price}` },
    original: worth(original_price) > 0 ? `￥${original_price}` : undefined,
    sales,
  }
}
