/*
 * Checks the price rows of an order from the server's record to the finished text. Each case goes
 * through the reader, the facts, the choice of table and priceRows, once for a plain shop and once
 * for a mall of merchants.
 */
import type { orderDetail as orderReader } from '@/api/records/orderDetail'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { orderDetail } from '@/api/records/orderDetail'
import { priceRows } from '../checkout/priceRows'
import { priceTable } from './detailPriceRows'
import { orderFacts } from './orderFacts'

type SentOrder = Sent<typeof orderReader>

/**
 * Names that a shop may choose itself; the expected rows carry these words.
 */
const words = { credit_text: '积分', balance_text: '余额', card_title: '礼品卡', tihuoka: '提货卡', intracity: '同城配送' }

function rowsOf(sent: SentOrder, is_merchant = false) {
  // The spread comes last, so a case could replace the default price.
  const order = orderDetail({ goods_price: '9.90', ...sent })
  // A row becomes title, note and amount in one string; a missing note adds nothing.
  return priceRows(priceTable(order, orderFacts(order), is_merchant), { order, prices: order.extra_price_package, words })
    .map(({ title, amount, note = '' }) => `${title}${note} ${amount}`)
}

const SUM = '商品小计 ￥9.90'
/**
 * Goods of type 0 with freight; the three cases that use it differ only in dispatch_type.
 */
const goods = { goods_info: [{ type: '0' }], dispatch_price: '8.00' }

it.each<[what: string, SentOrder, rows: string[], ofMerchants?: string[]]>([
  ['discounts', { extra_price_package: { coupon: '0.00', groups: '5.5', member_day_discount: '5.50', seckill: '0.00', full_reduce: 0, platform_coupon: 3 } }, [SUM, '拼团优惠 -￥5.50', '会员日折扣 -￥5.5', '优惠券 -￥0.00'], [SUM, '拼团优惠 -￥5.50', '店铺优惠券 -￥0.00', '会员日折扣 -￥5.5', '平台优惠券 -￥3']],
  ['credits beside money', { activity_type: '5', pay_credit: 200 }, ['商品小计 200积分 + ￥9.90'], [SUM]],
  ['a lower price', { change_price: '-3' }, [SUM, '订单改价 -￥3.00']],
  ['a higher price', { change_price: 3, extra_price_package: { custom_order_price: '3' } }, [SUM, '订单改价 ￥3.00', '代客改价 +￥3.00'], [SUM, '订单改价 ￥3.00']],
  ['goods that are sent', { ...goods, dispatch_type: '10' }, [SUM, '运费 ￥8']],
  ['goods that are brought', { ...goods, dispatch_type: '30' }, [SUM, '运费（同城配送） ￥8']],
  ['goods that are picked up', { ...goods, dispatch_type: '20' }, [SUM]],
  ['a deposit', { presell_data: { type: 0, status: 1 }, extra_discount_rules_package: [{ presell: { actual_deduct: '30.00' } }] }, [SUM, '定金抵扣优惠 -￥30.00'], [SUM]],
  ['friends', { extra_price_package: { workDiscount: '6.00' }, extra_discount_rules_package: [{ workDiscount: { name: '' } }] }, [SUM, '好友优惠： -￥6']],
  ['a coupon of the neighbourhood', { goods_type: '23', status: '20', original_price: '12.00', change_price: '-5' }, ['商品小计 ￥12.00', '订单改价 ￥-5.00']],
  ['the same, unpaid', { goods_type: '23', status: '0', original_price: '12.00', change_price: '-5' }, [SUM]],
  ['a reservation that a coupon has paid', { goods_type: '25', status: '20', original_goods_price: '12.00', free_coupon_id: '7' }, ['商品小计 ￥12.00', '优惠券（免预定费券） -￥9.90']],
])('price of an order: %s', (_, sent, rows, ofMerchants = rows) => {
  // Compares both tables in one go, so a failure shows the two results side by side.
  expect([rowsOf(sent), rowsOf(sent, true)]).toEqual([rows, ofMerchants])
})
