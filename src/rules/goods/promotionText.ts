/*
 * Words a single promotion for buyers. The kind picks the sentence, the shop's facts supply the
 * unit, the name of its credits and whether a merchant or the whole shop is meant, and the place
 * decides how short it gets. Full reductions go through reductionText, as they have steps and
 * several ways of counting.
 */
import type { Promotion } from './promotions'
import type { GoodsActivity } from '@/api/records/activity'
import { money } from '@/common/price'

/** What differs between the places that tell of promotions. */
const places = {
  goods: { inCity: '免配送费', isBrief: false },
  creditShop: { inCity: '包邮', isBrief: false },
  /** Has no room for a second step, nor for "元" after each amount. */
  tag: { inCity: '免配送费', isBrief: true },
}
export type PromotionPlace = keyof typeof places

export interface PromotionFacts {
  credit_text: string
  is_merchant: boolean
  /** What the goods is counted in. */
  unit: string
}

/** "满100元减10元；满200元减30元", "每满2件享9折" */
function reductionText({ type, preferential_type, preferential_rules }: GoodsActivity['rules'], { is_merchant, unit }: PromotionFacts, isBrief: boolean) {
  // Types 3 and 4 count pieces and types 2 and 4 give a discount, so type 4 with condition 2 and
  // value 9.0 reads "满2箱享9折".
  const [countsPieces, isDiscount] = [['3', '4'].includes(type), ['2', '4'].includes(type)]
  const yuan = isBrief ? '' : '元'
  // A preferential_type of '1' grants a step once ("满"), others for each multiple ("每满"). A brief
  // text keeps the first step, and slice with an undefined end keeps them all.
  return preferential_rules.slice(0, isBrief ? 1 : undefined).map(({ condition, value }) => [
    is_merchant ? '商户' : '',
    preferential_type === '1' ? '满' : '每满',
    money(condition),
    countsPieces ? unit : yuan,
    isDiscount ? `享${money(value)}折` : `减${money(value)}${yuan}`,
  ].join('')).join('；')
}

/** What a promotion gives, and on what condition. */
export function promotionText(promotion: Promotion, facts: PromotionFacts, place: PromotionPlace = 'goods'): string {
  const { credit_text, is_merchant, unit } = facts
  const { inCity, isBrief } = places[place]
  const all = is_merchant ? '商户' : '全场'
  // A brief amount keeps two decimals and drops "元", so '10' reads "10.00"; elsewhere '99.00'
  // reads "99元".
  const price = (amount: string) => money(amount, { fixed2: isBrief }) + (isBrief ? '' : '元')

  switch (promotion.type) {
    case 'giveCredit': return `购物得${promotion.num}${credit_text}`
    case 'fullReduce': return reductionText(promotion.activity.rules, facts, isBrief)
    case 'full': return `${all}满${price(promotion.enough)}立减${price(promotion.deduct)}`
    case 'packagePrice': return promotion.title
    case 'fullExchange': return isBrief ? promotion.name : promotion.title
    // All four sentences are built before classify picks one, so a new classify needs an entry
    // here as well as in the Promotion type.
    case 'freeExpress': return {
      full_free_dispatch: `${all}满${price(promotion.value)}包邮`,
      single_full_unit_num: `单商品满${promotion.value}${unit}包邮`,
      single_full_quota_price: `单商品满${price(promotion.value)}包邮`,
      intracity_free_price: `满${price(promotion.value)}${inCity}`,
    }[promotion.classify]
    case 'score':
    // Without an upper limit the sentence ends after "抵扣". The amount keeps its "元" even in a tag,
    // unlike those that go through price.
    case 'balance': return `支持${promotion.name}抵扣${promotion.most ? `${money(promotion.most, { fixed2: isBrief })}元` : ''}`
    case 'goods_fixed': return isBrief ? promotion.name : `本店${promotion.ofAllGoods ? '全部' : '部分'}商品支持满${promotion.num}${unit}或满${price(promotion.price)}可混批`
  }
}
