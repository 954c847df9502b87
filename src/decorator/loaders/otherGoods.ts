/*
 * Fetches goods of the credit shop and of the `ec` source, and brings both to the field names that
 * goods widgets read. `creditGoods` and `ecGoods` build the query from the widget's params and
 * pass each row through their own item function. The flags `credit_good` and `isEcGoods` mark the
 * items, so that a tap can later be sent to the right detail page.
 */
import type { GoodsWidget } from './goodsParams'
import type { CreditGoodsRow, EcGoodsRow } from '@/api/records/creditGoods'
import { creditShopApi } from '@/api/creditShopApi'
import { ecApi } from '@/api/ecApi'
import { media } from '@/api/http/media'
import { same } from '@/common/value'
import { rowsFrom } from './rowsFrom'

export type CreditGoodsItem = ReturnType<typeof creditGoodsItem>

function creditGoodsItem({ id, goods_id, type, sale, credit_shop_stock, min_price_credit, min_price, shop_goods, shop_coupon }: CreditGoodsRow) {
  // For type 1 the texts come from `shop_coupon` and no `thumb` is set; for other types they come
  // from `shop_goods`.
  return {
    id,
    gid: id,
    goods_id,
    credit_good: true,
    /** "1" for a coupon. */
    act_type: String(type),
    sales: Number(sale ?? 0),
    stock: Number(credit_shop_stock),
    credit_shop_credit: min_price_credit,
    credit_shop_price: min_price,
    ...(same(type, 1)
      ? {
          title: shop_coupon?.coupon_name,
          sub_title: shop_coupon?.content,
          coupon_sale_type: shop_coupon?.coupon_sale_type,
          shop_coupon_balance: shop_coupon?.balance,
          shop_coupon_credit: shop_coupon?.credit,
        }
      : {
          title: shop_goods?.title,
          sub_title: shop_goods?.sub_title,
          has_option: shop_goods?.has_option,
          type: Number(shop_goods?.goods_type),
          thumb: media(shop_goods?.thumb),
          productprice: shop_goods?.price,
        }),
  }
}

export type EcGoodsItem = ReturnType<typeof ecGoodsItem>

function ecGoodsItem({ id, title, thumb_img, sale, sale_price, stock_num }: EcGoodsRow) {
  return { id, gid: id, isEcGoods: true, title, thumb: media(thumb_img), sales: Number(sale ?? 0), stock: Number(stock_num), price: sale_price, productprice: sale_price }
}

const quiet = { errorToast: false }

export async function creditGoods({ params: { creditgoodsdata, goodsnum }, data }: GoodsWidget) {
  // Picked goods are asked for by id: ids 3 and 8 give "3,8" with a page size of 2, so one page
  // has room for them all.
  const wanted = same(creditgoodsdata, 0) ? { id: data.map(({ id }) => id).join(), pagesize: data.length } : { pagesize: goodsnum }
  return rowsFrom(await creditShopApi.getCreditShopList({ status: '1', ...wanted }, quiet), creditGoodsItem)
}

export async function ecGoods({ params: { goodsnum } }: GoodsWidget) {
  // `list` is lifted out of `data` to stand beside the other answer fields; without `data` it is
  // undefined.
  const { data, ...answer } = await ecApi.getEcGoodsList({ pagesize: goodsnum || 0 }, quiet)
  return rowsFrom({ ...answer, list: data?.list }, ecGoodsItem)
}
