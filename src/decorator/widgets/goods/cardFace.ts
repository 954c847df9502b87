import type { DecorateGoodsItem } from './decorateGoodsItem'
import type { ListStyle } from './listStyles'
import type { CreditGoodsItem, EcGoodsItem } from './otherGoods'
import type { Flag } from '@/api/records/decoration'
import type { MarketTag } from '@/rules/goods/marketTags'
import type { ShopFacts } from '@/rules/shop/shopFacts'
import { money } from '@/common/price'
import { isOn, same } from '@/common/value'
import { isActivityGoods } from '@/rules/goods/activities'
import { WHOLESALE } from '@/rules/goods/cartTap'
import { earnings } from '@/rules/goods/earnings'
import { isDiscount } from '@/rules/goods/listPrice'
import { marketTags } from '@/rules/goods/marketTags'
import { priceText } from '@/rules/goods/priceText'
import { upTo999 } from '@/rules/goods/soldText'

/** A goods of the shop; those of its credit shop and of other shop systems have fields of their own. */
export type GoodsEntry = DecorateGoodsItem & Partial<CreditGoodsItem & EcGoodsItem>

/** What the shop wants its cards to tell. */
export interface CardParams {
  titleLabel?: Flag
  subTit?: Flag
  marketShow?: Flag
  commisiontext?: string
  /** "-1" hides the commission. */
  commisionstyle?: number | string
  showprice?: Flag
  showproductprice?: Flag
  productpricetext?: string
  showsales?: Flag
  salestext?: string
}

/** What a card shows of a goods. */
export interface CardFace {
  thumb: string
  soldOut: boolean
  title: string
  tag?: { text: string, color?: string }
  subTitle?: string
  /** What the buyer earns by passing the goods on; it takes the place of the marks. */
  commission?: string
  marks: MarketTag[]
  price?: string
  /** Stands in place of a price: "200积分", "会员可见". */
  words?: string
  original?: string
  wholesale: boolean
  sales?: string
  buy: boolean
}

const short = (amount: string) => money(amount, { wan: 'cut' })

function commissionOf({ perm_price, activities }: GoodsEntry, { commisionstyle, commisiontext }: CardParams, shop: ShopFacts) {
  const earned = perm_price && shop.hasCommission && !same(commisionstyle, -1) && earnings(activities, shop)
  return earned ? (commisiontext || '预计返利') + earned : undefined
}

function priceOf(entry: GoodsEntry, { credit_text }: ShopFacts): Pick<CardFace, 'price' | 'words'> {
  const { credit_shop_credit, price } = entry
  const inMoney = Number.parseFloat(price) > 0 ? short(price) : undefined
  if (credit_shop_credit) return { words: `${credit_shop_credit}${credit_text}${inMoney ? `+￥${inMoney}` : ''}` }
  return { price: inMoney, words: priceText(entry) ?? undefined }
}

function originalOf({ shop_coupon_credit, shop_coupon_balance = '0', price, original_price, type, buy_button_status, perm_price }: GoodsEntry, { credit_text }: ShopFacts) {
  if (shop_coupon_credit) return `${shop_coupon_credit}${credit_text}￥${short(shop_coupon_balance)}`
  // Who may not see the price doesn't learn it from the one that is crossed out.
  const shows = isDiscount(original_price, price) && type !== WHOLESALE && !buy_button_status && perm_price
  return shows ? `￥${short(original_price)}` : undefined
}

/** Goods in these are bought in a way of their own, which their page explains. */
const NOT_FROM_A_LIST = ['presell', 'seckill', 'groups', 'groupsRebate', 'workDiscount'] as const

/** What the shop wants to tell of a goods, as far as the list's style has room for it. */
export function cardFace(entry: GoodsEntry, params: CardParams, { wide, subTitle, details, wholesale }: ListStyle, shop: ShopFacts): CardFace {
  const { thumb, single_row_thumb, title, sub_title, stock, activities, buy_button_status, sales, type, ext_field: { title_tag, title_tag_color } } = entry
  const { productpricetext, salestext } = params
  const commission = details && commissionOf(entry, params, shop)
  const original = details && isOn(params.showproductprice) && originalOf(entry, shop)
  /** The shop has put a button of its own in place of the buy button. */
  const onRequest = buy_button_status && !isActivityGoods(activities)
  return {
    thumb: (wide && single_row_thumb) || thumb,
    soldOut: stock === 0,
    title,
    tag: isOn(params.titleLabel) && title_tag ? { text: title_tag, color: title_tag_color } : undefined,
    subTitle: subTitle && isOn(params.subTit) ? sub_title : undefined,
    commission,
    marks: details && !commission && isOn(params.marketShow) ? marketTags(entry, () => '满减') : [],
    ...isOn(params.showprice) && priceOf(entry, shop),
    original: original ? (productpricetext ? `${productpricetext}:` : '') + original : undefined,
    wholesale: Boolean(wholesale) && type === WHOLESALE,
    sales: details && isOn(params.showsales) && !onRequest ? `${salestext || '销量'}${upTo999(sales)}` : undefined,
    buy: !onRequest && !NOT_FROM_A_LIST.some(name => activities[name]),
  }
}
