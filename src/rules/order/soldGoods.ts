import type { OrderGoods, PlacedOrder } from '@/api/records/placedOrder'
import type { RouteTarget } from '@/common/route'
import { media, staticImg } from '@/api/http/media'
import { LOCAL_LIFE } from './orderFacts'

/** What the goods of an order depend on; pages about one of them may know less of the order. */
export type GoodsOrder = Partial<Pick<PlacedOrder, 'status' | 'activity_type' | 'order_type' | 'goods_type'>>

export const COUPON_ORDER = 150
const RESERVATION = 25
/** Activities whose goods have pictures of the app. */
const OWN_PICTURES = [8, 9]
const creditShopPictures: Partial<Record<string, string>> = { 1: 'creditShop/full.png', 2: 'creditShop/discount.png' }

/** Full address; empty without a picture. */
export function soldPicture({ thumb, ext_field }: OrderGoods, { order_type, goods_type, activity_type = 0 }: GoodsOrder) {
  if (order_type === COUPON_ORDER) return staticImg('coupon/free-coupon.png')
  if (goods_type === RESERVATION) return staticImg('merchant/discount-coupon-reservation.png')
  if (ext_field.is_credit_shop_coupon) {
    const own = creditShopPictures[ext_field.coupon_sale_type]
    return own ? staticImg(own) : ''
  }
  return OWN_PICTURES.includes(activity_type) ? staticImg(thumb) : media(thumb)
}

/** What was paid for one. */
export function soldPrice({ type, balance, price, price_unit }: OrderGoods, { order_type }: GoodsOrder) {
  if (order_type === COUPON_ORDER) return balance
  return type === RESERVATION ? price : price_unit || price
}

/** What comes back of it: money, credits, or both. */
export function refundAmount({ price, credit }: Pick<OrderGoods, 'price' | 'credit'>, credit_text: string) {
  return [credit && `${credit}${credit_text}`, Number(price) && `￥${price}`].filter(Boolean).join('+')
}

/** How far a goods of a partly sent order is. */
export function sentMark({ send_num, status }: OrderGoods, order: GoodsOrder) {
  if (order.status !== 11) return ''
  return send_num > 0 ? `已发货x${send_num}` : status === 10 ? '未发货' : ''
}

/** Where a tap on it leads; nowhere for some. */
export function soldPage({ goods_id }: OrderGoods, { order_type, goods_type, activity_type, store_id }: Pick<PlacedOrder, 'order_type' | 'goods_type' | 'activity_type' | 'store_id'>): RouteTarget | undefined {
  if ([140, 250].includes(order_type) || goods_type === RESERVATION) return
  if (LOCAL_LIFE.includes(goods_type)) return { path: '/pagesMerchant/localLive/couponDetail', query: { coupon_id: goods_id, shop_id: store_id } }
  if (activity_type === 5) return { path: '/pagesCreditShop/detail', query: { id: goods_id } }
  return { path: '/pagesGoods/detail/index', query: { goods_id } }
}
