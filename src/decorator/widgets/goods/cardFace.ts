import type { DecorateGoodsItem } from '../../loaders/decorateGoodsItem'
import type { CreditGoodsItem, EcGoodsItem } from '../../loaders/otherGoods'
import type { ListStyle } from './listStyles'
import type { Amount } from '@/api/records/goods'
import type { Flag } from '@/api/records/settings'
import type { MarketTag } from '@/rules/goods/marketTags'
import { staticImg } from '@/api/http/media'
import { money } from '@/common/price'
import { isOn, same } from '@/common/value'
import { Goods_Activity } from '@/rules/goods/activities'
import { couponText } from '@/rules/goods/marketTags'
import { priceText } from '@/rules/goods/priceText'
import { showCommissionIntegral } from '@/store/creditCommission'
import { useSettingStore } from '@/store/setting'

type CreditCoupon = Extract<CreditGoodsItem, { coupon_sale_type: unknown }>

/** A goods of the shop, of its credit shop or of another shop system; each fills in its own fields. */
export type GoodsEntry = Partial<DecorateGoodsItem & CreditCoupon & EcGoodsItem>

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
  title?: string
  tag?: { text: string, color?: string }
  subTitle?: string
  /** What the buyer earns by passing the goods on; it takes the place of the marks. */
  commission?: string
  marks: MarketTag[]
  price?: Amount
  /** Stands in place of a price: "200积分", "会员可见". */
  words?: string
  original?: string
  wholesale: boolean
  sales?: string
  buy: boolean
}

const WHOLESALE = 8
const cut = (amount?: Amount | null) => money(amount, { wan: 'cut' })
const creditWord = () => useSettingStore().systemSetting.credit_text || '积分'

function thumbOf({ thumb = '', single_row_thumb, act_type, coupon_sale_type }: GoodsEntry, wide?: boolean) {
  if (act_type === '1') return staticImg(`creditShop/${same(coupon_sale_type, 2) ? 'discount' : 'full'}${wide ? '_block' : ''}.png`)
  return (wide && single_row_thumb) || thumb
}

function commissionOf({ commission, integral, perm_price }: GoodsEntry, { commisionstyle, commisiontext }: CardParams) {
  if (!perm_price || same(commisionstyle, -1) || !useSettingStore().hasPlugin('commission')) return
  const earned = [
    Number(commission) > 0 && `￥${cut(commission)}`,
    showCommissionIntegral() && Number(integral) > 0 && `${creditWord()}${integral}`,
  ].filter(Boolean)
  return earned.length ? (commisiontext || '预计返利') + earned.join('+') : undefined
}

function marksOf({ goods_coupon, isFullReduce, isFree }: GoodsEntry): MarketTag[] {
  const marks: MarketTag[] = [
    { text: goods_coupon ? couponText(goods_coupon) : '', coupon: true },
    { text: isFullReduce ? '满减' : '' },
    { text: isFree ? '包邮' : '' },
  ]
  return marks.filter(({ text }) => text)
}

function priceOf(entry: GoodsEntry): Pick<CardFace, 'price' | 'words'> {
  const { credit_good, credit_shop_credit, credit_shop_price, price } = entry
  if (!credit_good) return { price: cut(price), words: priceText(entry) ?? undefined }
  const money = Number(credit_shop_price) > 0 ? cut(credit_shop_price) : undefined
  return isOn(credit_shop_credit) ? { words: `${credit_shop_credit}${creditWord()}${money ? `+￥${money}` : ''}` } : { price: money }
}

function originalOf({ act_type, shop_coupon_credit, shop_coupon_balance, productprice, type, buy_button_status, perm_price = true }: GoodsEntry) {
  if (act_type === '1') return Number(shop_coupon_credit) > 0 ? `${shop_coupon_credit}${creditWord()}￥${cut(shop_coupon_balance)}` : undefined
  // Who may not see the price doesn't learn it from the one that is crossed out.
  const shows = Number.parseFloat(String(productprice)) > 0 && type !== WHOLESALE && !buy_button_status && perm_price
  return shows ? `￥${cut(productprice)}` : undefined
}

/** Goods in these are bought in a way of their own, which their page explains. */
const NOT_FROM_A_LIST = ['presell', 'seckill', 'groups', 'groupsRebate', 'workDiscount'] as const

/** What the shop wants to tell of a goods, as far as the list's style has room for it. */
export function cardFace(entry: GoodsEntry, params: CardParams, { wide, subTitle, details, wholesale }: ListStyle): CardFace {
  const { title, title_tag, title_tag_color, sub_title, stock, activities = {}, buy_button_status, sales = 0, type } = entry
  const { productpricetext, salestext } = params
  const commission = details && commissionOf(entry, params)
  const original = details && isOn(params.showproductprice) && originalOf(entry)
  /** The shop has put a button of its own in place of the buy button. */
  const onRequest = buy_button_status && !Goods_Activity.some(name => activities[name])
  return {
    thumb: thumbOf(entry, wide),
    soldOut: stock === 0,
    title,
    tag: isOn(params.titleLabel) && title_tag ? { text: title_tag, color: title_tag_color } : undefined,
    subTitle: subTitle && isOn(params.subTit) ? sub_title : undefined,
    commission,
    marks: details && !commission && isOn(params.marketShow) ? marksOf(entry) : [],
    ...isOn(params.showprice) && priceOf(entry),
    original: original ? (productpricetext ? `${productpricetext}:` : '') + original : undefined,
    wholesale: Boolean(wholesale) && type === WHOLESALE,
    sales: details && isOn(params.showsales) && !onRequest ? `${salestext || '销量'}${sales > 999 ? '999+' : sales}` : undefined,
    buy: !onRequest && !NOT_FROM_A_LIST.some(name => activities[name]),
  }
}
