/*
 * Serves two lists drawn from the common products: what credits buy, and goods sold for another
 * system. The credit list is built once on loading, from at most five products under 50 plus a
 * coupon with the id 6. A price of 29.90 rounds to 30 and costs 300 credits, and every second
 * product asks for 9.90 on top.
 */
import { creditShopApi } from '@/api/creditShopApi'
import { ecApi } from '@/api/ecApi'
import { listOf } from '../server/params'
import { serve } from '../server/serve'
import { products } from './goods'

const thumbOf = (picture: string) => `goods/${picture}.png`

/** What credits buy, some of it with money on top. */
const forCredits = [
  ...products.filter(({ price }) => price < 50).slice(0, 5).map(({ id, title, sub_title, picture, price, sales, stock }, index) => ({
    id: String(index + 1),
    goods_id: id,
    type: '0',
    sale: String(sales),
    credit_shop_stock: stock,
    min_price_credit: Math.round(price) * 10,
    min_price: index % 2 ? '9.90' : '0.00',
    shop_goods: { thumb: thumbOf(picture), title, sub_title, has_option: '0', price: price.toFixed(2), goods_type: 0 },
  })),
  {
    id: '6',
    goods_id: '0',
    type: 1,
    sale: 86,
    credit_shop_stock: '20',
    min_price_credit: '100',
    min_price: 0,
    shop_coupon: { coupon_name: '满 99 减 10 元券', content: '全场通用', coupon_sale_type: '1', balance: '2.00', credit: 200 },
  },
]

serve(creditShopApi.getCreditShopList, params => {
  const ids = listOf(params, 'id')
  const found = ids.length ? forCredits.filter(({ id }) => ids.includes(id)) : forCredits
  // A missing or zero pagesize becomes undefined, which lets slice return the whole list; a plain
  // 0 would return nothing.
  return { list: found.slice(0, Number(params.pagesize) || undefined) }
})

/** Goods that the shop sells for another shop system. */
serve(ecApi.getEcGoodsList, ({ pagesize }) => ({
  data: {
    list: products.filter(({ sales }) => sales > 5000).slice(0, Number(pagesize) || undefined).map(({ id, title, picture, price, sales, stock }) =>
      ({ id, title, thumb_img: thumbOf(picture), sale: sales, sale_price: price.toFixed(2), stock_num: stock })),
  },
}))
