/*
 * Sends server answers through confirmedOrder and then priceRows, and compares the written rows.
 * rowsOf is the path for all cases: it gathers the facts that the tables ask for and joins title,
 * note and amount into one string. The expected lists thus fix the order of the rows and the form
 * of their numbers, and also which rows stay out.
 */
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { confirmedOrder } from '@/api/records/checkout'
import { merchantsPriceRows, orderPriceRows } from './orderPriceRows'
import { priceRows } from './priceRows'
import { merchantSheetPriceRows, sheetPriceRows } from './sheetPriceRows'

type Answer = Sent<typeof confirmedOrder>

const words = { credit_text: '积分', balance_text: '余额', card_title: '礼品卡', tihuoka: '提货卡', intracity: '同城配送' }
const tables = { order: orderPriceRows, merchants: merchantsPriceRows, sheet: sheetPriceRows, merchantSheet: merchantSheetPriceRows }

/**
 * Credit and balance are switched on unless `choices` says otherwise, as its keys are spread last.
 */
function rowsOf(answer: Answer, table: keyof typeof tables = 'order', choices = {}) {
  const order = confirmedOrder(answer)
  const facts = { order, prices: order.extra_price_package, choices: { deduct_credit: true, deduct_balance: true, ...choices }, words }
  return priceRows(tables[table], facts).map(({ title, amount, note = '' }) => `${title}${note} ${amount}`)
}

const sent = { goods_info: [{ type: 0 }], dispatch_type: 10, dispatch_price: '8.00' }

// Rows follow the table, not the answer: gift_card is sent first but stands after the credits. A
// coupon of 0.00 shows while a seckill of 0.00 doesn't, and the unchosen balance of 10.00 stays
// out.
it('tells what makes up a price, in its order', () => {
  expect(rowsOf({
    ...sent,
    goods_price: '8.2',
    extra_price_package: { gift_card: '30.00', groups: '5.5', member_day_discount: '5.50', coupon: '0.00', full_reduce: 0, seckill: '0.00' },
    max_deduction_credit: 100,
    max_deduction_credit_money: '1.00',
    max_deduction_balance: '10.00',
  }, 'order', { deduct_balance: false })).toEqual([
    '商品小计 ￥8.20',
    '会员日折扣 -￥5.5',
    '拼团优惠 -￥5.50',
    '优惠券 -￥0.00',
    '积分抵扣 -￥1.00',
    '礼品卡 -￥30.00',
    '运费 ￥8',
  ])
})

/**
 * The coupon's rule stands second in the list, so it has to be found by its name and not by its
 * place.
 */
const coupon = (rule: object) => ({ extra_price_package: { coupon: '10.00' }, extra_discount_rules_package: [{ full_deduct: {} }, { coupon: rule }] })
const brought = (setting: object) => ({ ...sent, dispatch_type: '30', extra_package: { intracity_setting: setting } })

// A freight of 8.00 is sent with picked-up goods too, yet gives no row. An empty workDiscount list
// has no inner_type, so the title falls back to 好友; 0 would give 群友.
it.each<[what: string, Answer, rows: string[]]>([
  ['credits beside money', { pay_credit: 200, goods_price: 5 }, ['商品小计 200积分+￥5.00']],
  ['a coupon that takes money off', coupon({ coupon_sale_type: 1, enough: 100, discount_price: 10 }), ['优惠券（满￥100减￥10） -￥10.00']],
  ['a coupon with a discount', coupon({ coupon_sale_type: 2, enough: 100, discount_price: 8.5 }), ['优惠券（满￥100享8.5折） -￥10.00']],
  ['free delivery from some sum on', brought({ is_free: 1, free_price: 99 }), ['运费（满99元免配送费） ￥8']],
  ['delivery within the city', brought({ is_free: '0', free_price: 99 }), ['运费（同城配送） ￥8']],
  ['goods that are picked up', { ...sent, dispatch_type: 20 }, []],
  ['a freight that is still agreed on', { ...sent, goods_info: [{ type: 8 }], consult_dispatch: 1 }, []],
  ['a presale with a deposit', { activity_type: '1', pay_price: 80, extra_discount_rules_package: [{ presell: { presell_type: 0, title: '预售', front_money: 20, actual_deduct: '40.00' } }] }, ['定金抵扣优惠 -￥40.00', '合计 ￥100.00']],
  ['a work discount for friends', { extra_price_package: { workDiscount: '6.00' }, extra_discount_rules_package: [{ workDiscount: [] }] }, ['好友优惠： -￥6']],
])('%s', (_, answer, rows) => {
  expect(rowsOf(answer)).toEqual(rows)
})

it('calls the same parts otherwise where merchants sell, and on the sheet', () => {
  const answer = { goods_price: 9, extra_price_package: { coupon: '5', platform_coupon: 3, platform_credit: '1.5', pick: 2 } }
  expect(rowsOf(answer, 'merchants')).toEqual(['商品小计 ￥9.00', '平台优惠券 -￥3', '积分抵扣 -￥1.5'])
  expect(rowsOf(answer, 'merchantSheet')).toEqual(['平台优惠券 -￥3.00', '商户优惠券 -￥5.00', '积分抵扣 -￥1.50'])
  expect(rowsOf(answer, 'sheet')).toEqual(['优惠券 -￥5.00', '提货卡优惠 -￥2.00'])
})
