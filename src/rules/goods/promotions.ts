/*
 * Gathers from the details of a goods what makes it cheaper or adds a gift, as one flat list of
 * typed promotions. Each helper reads its own part of the details and gives an empty list when
 * that part does not apply, and promotions joins them in a fixed order. Presales and seckills end
 * the search before it starts, and they rule out coupons too. The order matters to promotionRows,
 * which shows the first promotion of a kind.
 */
import type { ShopFacts } from '../shop/shopFacts'
import type { GoodsActivity } from '@/api/records/activity'
import type { DetailInfo } from '@/api/records/goodsDetail'

type Promoted = NonNullable<DetailInfo['activity']['fullExchange']>['goods']

/** What makes a goods cheaper, or gives something with it. */
export type Promotion = { name: string } & (
  | { type: 'giveCredit', num: number }
  /** The steps stand in the activity's rules. */
  | { type: 'fullReduce', activity: GoodsActivity, goods_num: number }
  | { type: 'full', enough: string, deduct: string }
  | { type: 'packagePrice' | 'fullExchange', id: string, title: string, goods: Promoted }
  | { type: 'freeExpress', classify: 'full_free_dispatch' | 'single_full_unit_num' | 'single_full_quota_price' | 'intracity_free_price', value: string }
  /** Credits or balance pay a part: up to this amount, if there is one. */
  | { type: 'score' | 'balance', most?: string }
  | { type: 'goods_fixed', num: number, price: string, ofAllGoods: boolean, sub_shop_id: string }
)

interface Facts extends Pick<ShopFacts, 'credit_text' | 'balance_text'> { is_merchant: boolean }

/**
 * The type of goods that can be sold in mixed lots.
 */
const WHOLESALE = 8

function gifts({ data: { goods } }: DetailInfo, { credit_text }: Facts): Promotion[] {
  const { credit, give_credit_status, give_credit_num: num } = goods
  // The shop's switch, the goods' own switch and a number above zero must all hold. The chain ends
  // in num, so a gift of 0 credits is no gift.
  const isGiven = credit.give_credit_status && credit.give_credit_type === '1' && give_credit_status && num
  return isGiven ? [{ type: 'giveCredit', name: `送${credit_text}`, num }] : []
}

/** A reduction from an amount or a number of pieces on, in which so many goods take part. */
export function fullReduction(activity: GoodsActivity, goods_num = 0): Promotion {
  // Types 2 and 4 are discounts, the same split that reductionText makes, so name and text agree.
  return { type: 'fullReduce', name: ['2', '4'].includes(activity.rules.type) ? '满折' : '满减', activity, goods_num }
}

/**
 * Each step of full_deduct becomes a promotion of its own, while a fullReduce stays one promotion
 * and keeps its steps in the rules.
 */
function reductions({ data: { goods }, activity: { fullReduce, full_deduct, packagePrice, fullExchange } }: DetailInfo): Promotion[] {
  return [
    ...fullReduce ? [fullReduction(fullReduce, goods.full_reduce_count)] : [],
    ...full_deduct.map(step => ({ type: 'full', name: '满减', ...step }) as const),
    ...packagePrice
      ? [{ type: 'packagePrice', name: '一口价', id: packagePrice.id, title: `${packagePrice.rules.goods_price}元任选${packagePrice.rules.goods_num}件`, goods: packagePrice.package_price_goods } as const]
      : [],
    ...fullExchange ? [{ type: 'fullExchange', name: '换购', id: fullExchange.id, title: `满${fullExchange.rules.limit_price}元可享超值换购`, goods: fullExchange.goods } as const] : [],
  ]
}

function freeDelivery({ data: { goods }, activity: { free_dispatch }, intracity }: DetailInfo): Promotion[] {
  // Amounts are strings, and '0' would pass as true; Number turns it into 0, so conditions that
  // are not set fall out.
  const ways = (['full_free_dispatch', 'single_full_unit_num', 'single_full_quota_price'] as const)
    .map(classify => ({ classify, value: free_dispatch[classify] }))
    .filter(({ value }) => Number(value))
  // Areas count only if both the goods and the shop offer delivery within the city, and then just
  // those marked as free.
  const areas = goods.dispatch_intracity && intracity.intracity_enable ? intracity.dispatch_area.dispatch_area.filter(({ is_free }) => is_free) : []
  // Sorted as numbers, lowest amount first: as text, '100' would come before '59'.
  const inCity = areas.map(({ free_price }) => ({ classify: 'intracity_free_price', value: free_price }) as const)
    .sort((one, other) => Number(one.value) - Number(other.value))
  return [...ways, ...inCity].map(way => ({ type: 'freeExpress', name: '包邮', ...way }))
}

/**
 * Puts credits and balance into one shape, so that the same rules decide on both.
 */
function deductions({ data: { goods }, activity }: DetailInfo, { credit_text, balance_text, is_merchant }: Facts): Promotion[] {
  const all = [
    { type: 'score', name: credit_text, allowed: activity.credit, kind: goods.deduction_credit_type, most: goods.deduction_credit },
    { type: 'balance', name: balance_text, allowed: activity.balance, kind: goods.deduction_balance_type, most: goods.deduction_balance },
  ] as const
  // Needs the activity's permission and a kind other than '0', and a mall of merchants offers
  // neither. Only kind '2' passes its amount on; for other kinds most stays undefined, and the
  // text then names no limit.
  return all.filter(({ allowed, kind }) => allowed && kind !== '0' && !is_merchant)
    .map(({ type, name, kind, most }) => ({ type, name, most: kind === '2' ? most : undefined }))
}

function mixedLots({ data: { goods } }: DetailInfo): Promotion[] {
  const { type, wholesale_mix, wholesale_mix_number: num, wholesale_mix_price: price, wholesale_mix_goods_type, sub_shop_id } = goods
  // Both the type of the goods and its own switch are needed, so a switch left on at goods of
  // another type has no effect.
  return type === WHOLESALE && wholesale_mix ? [{ type: 'goods_fixed', name: '混批', num, price, ofAllGoods: wholesale_mix_goods_type === '1', sub_shop_id }] : []
}

/** Presales and seckills cost what they cost. */
const isFixed = ({ activity: { presell, seckill } }: DetailInfo) => Boolean(presell || seckill)

export function promotions(detail: DetailInfo, shop: Facts): Promotion[] {
  // Leaves out free delivery and mixed lots as well, not just reductions.
  if (isFixed(detail)) return []
  return [gifts(detail, shop), reductions(detail), freeDelivery(detail), deductions(detail, shop), mixedLots(detail)].flat()
}

/** Some groups take no coupons. */
export function usableCoupons(detail: DetailInfo) {
  const { goods_coupon, activity: { groups, groupsRebate } } = detail
  // Either kind of group can refuse coupons by itself. A group that is absent counts as taking
  // them, so a goods without activities keeps its coupons.
  const takesCoupons = !isFixed(detail) && [groups, groupsRebate].every(group => group?.rules.use_coupon ?? true)
  return takesCoupons ? goods_coupon : []
}
