/*
 * Fetches goods from the credit shop and from another shop system and brings both into the form of
 * the shop's own goods. Each raw row is renamed to the fields that the `goods` record takes, then
 * passes through `decorateGoodsItem`, and gets a flag that tells where it came from. The exported
 * item types follow from these functions, so a field added here reaches the cards' types by
 * itself.
 */
import type { GoodsWidget } from './goodsParams'
import type { CreditGoods, EcGoods } from '@/api/records/creditGoods'
import { creditShopApi } from '@/api/creditShopApi'
import { ecApi } from '@/api/ecApi'
import { staticImg } from '@/api/http/media'
import { ok } from '@/api/http/operation'
import { goods } from '@/api/records/goods'
import { same } from '@/common/value'
import { rowsFrom } from '../../rowsFrom'
import { decorateGoodsItem } from './decorateGoodsItem'

export type CreditGoodsItem = ReturnType<typeof creditGoodsItem>

/** A coupon has a drawing in place of pictures, and costs credits and money where it stands alone. */
function couponItem({ shop_coupon: { coupon_name, content, coupon_sale_type, balance, credit } }: CreditGoods) {
  // Type "2" gets the discount drawing, every other type the one for "full".
  const drawing = coupon_sale_type === '2' ? 'discount' : 'full'
  return {
    title: coupon_name,
    sub_title: content,
    thumb: staticImg(`creditShop/${drawing}.png`),
    single_row_thumb: staticImg(`creditShop/${drawing}_block.png`),
    shop_coupon_balance: balance,
    shop_coupon_credit: credit,
  }
}

export function creditGoodsItem(item: CreditGoods) {
  const { id, type, sale: sales, credit_shop_stock: stock, min_price_credit, min_price: price, shop_goods } = item
  // Order matters: the credit shop's own id, sales, stock and price replace those of `shop_goods`,
  // whose price stays as the original one. The coupon's fields come last, so that its title and
  // drawings win.
  return {
    ...decorateGoodsItem(goods({ ...shop_goods, type: shop_goods.goods_type, original_price: shop_goods.price, id, sales, stock, price })),
    credit_good: true,
    /** What it costs beside its price in money. */
    credit_shop_credit: min_price_credit,
    ...type === '1' && couponItem(item),
  }
}

export type EcGoodsItem = ReturnType<typeof ecGoodsItem>

function ecGoodsItem({ id, title, thumb_img: thumb, sale: sales, sale_price: price, stock_num: stock }: EcGoods) {
  return { ...decorateGoodsItem(goods({ id, title, thumb, sales, stock, price, original_price: price })), isEcGoods: true }
}

const quiet = { errorToast: false }

export async function creditGoods({ params: { creditgoodsdata, goodsnum }, data }: GoodsWidget) {
  // Picked goods are asked for by id, all on one page: ids 4, 7 and 9 become "4,7,9" with a
  // `pagesize` of 3.
  const wanted = same(creditgoodsdata, 0) ? { id: data.map(({ id }) => id).join(), pagesize: data.length } : { pagesize: goodsnum }
  return rowsFrom(await creditShopApi.getCreditShopList({ status: '1', ...wanted }, quiet), creditGoodsItem)
}

export async function ecGoods({ params: { goodsnum } }: GoodsWidget) {
  const answer = await ecApi.getEcGoodsList({ pagesize: goodsnum || 0 }, quiet)
  // The rows lie in `data.list` here and are lifted to `list` for `rowsFrom`; an answer that isn't
  // ok passes unchanged, its `data` unread.
  return rowsFrom(ok(answer) ? { ...answer, list: answer.data.list } : answer, ecGoodsItem)
}
