/*
 * Checks the finished rows of the promotion sheet as one string of name and text, so that
 * promotionRows and promotionText are tested together. Small builders make the promotions, and the
 * table varies the steps, the kind of shop and the place where the text stands.
 */
import type { Promotion } from './promotions'
import type { PromotionPlace } from './promotionText'
import { expect, it } from 'vitest'
import { goodsActivity } from '@/api/records/activity'
import { promotionRows } from './promotionRows'

const shop = { credit_text: '金豆', is_merchant: false, unit: '箱' }
const mall = { ...shop, is_merchant: true }

/**
 * Runs through the activity reader because reductionText compares the types with strings such as
 * '4', while the cases give numbers.
 */
function reduction(type: number, preferential_type: number, ...steps: [condition: string, value: string][]): Promotion {
  return {
    type: 'fullReduce',
    name: '满减',
    goods_num: 0,
    activity: goodsActivity({ id: 9, rules: { type, preferential_type, preferential_rules: steps.map(([condition, value]) => ({ condition, value })) } }),
  }
}
const full = (enough: string, deduct: string): Promotion => ({ type: 'full', name: '满减', enough, deduct })
const free = (classify: 'full_free_dispatch' | 'single_full_unit_num' | 'intracity_free_price', value: string): Promotion => ({ type: 'freeExpress', name: '包邮', classify, value })
/**
 * Three conditions that share a type, so they must come out as one row with the texts joined by
 * "；".
 */
const freeDelivery = [free('full_free_dispatch', '99.00'), free('single_full_unit_num', '2'), free('intracity_free_price', '30')]

it.each<[text: string, promotions: Promotion[], facts: typeof shop, place?: PromotionPlace]>([
  ['满减 满100元减10元；满200元减30.5元', [reduction(1, 1, ['100.00', '10.00'], ['200', '30.50'])], shop],
  ['满减 商户每满2箱享9折', [reduction(4, 2, ['2', '9.0'])], mall],
  ['满减 全场满99元立减10元', [full('99.00', '10'), full('199', '30')], shop],
  ['包邮 全场满99元包邮；单商品满2箱包邮；满30元免配送费', freeDelivery, shop],
  ['包邮 商户满99元包邮；单商品满2箱包邮；满30元包邮', freeDelivery, mall, 'creditShop'],
  ['满减 满100减10', [reduction(1, 1, ['100.00', '10.00'], ['200', '30.50'])], shop, 'tag'],
  ['满减 全场满99.00立减10.00', [full('99.00', '10')], shop, 'tag'],
  ['余额抵扣 支持余额抵扣5.00元', [{ type: 'balance', name: '余额', most: '5' }], shop, 'tag'],
  ['余额抵扣 支持余额抵扣5元', [{ type: 'balance', name: '余额', most: '5.00' }], shop],
  ['金豆抵扣 支持金豆抵扣', [{ type: 'score', name: '金豆' }], shop],
  ['送金豆 购物得12金豆', [{ type: 'giveCredit', name: '送金豆', num: 12 }], shop],
  ['混批 本店全部商品支持满10箱或满100元可混批', [{ type: 'goods_fixed', name: '混批', num: 10, price: '100.00', ofAllGoods: true, sub_shop_id: '' }], shop],
])('%s', (text, promotions, facts, place) => {
  // Comparing with a list of one also proves that further promotions of the same kind, such as the
  // second "full" step, add no row.
  expect(promotionRows(promotions, facts, place).map(row => `${row.name} ${row.text}`)).toEqual([text])
})

// The builder sets goods_num to 0, and the note must still speak of 1.
it('a reduction whose goods nobody has counted has one', () => {
  expect(promotionRows([reduction(1, 1)], shop)).toMatchObject([{ note: '共1箱商品参与此活动', more: { query: { id: '9' } } }])
})
