import type { ShopFacts } from '../shop/shopFacts'
import type { Sale } from './sale'
import type { Settled, Ware } from './ware'
import { worth } from '../goods/listPrice'
import { priceRange } from '../goods/priceRange'
import { hasOwnButton, isFree } from './sale'
import { wareOf } from './ware'

type Words = Pick<ShopFacts, 'credit_text'>

/** What the purchase sheet says of the money. */
export interface PurchaseFace {
  /** "￥10.00", "￥5.00-6.00", "200积分+9.90元", or the shop's words in place of a price. */
  price: string
  /** What the price is: "3人拼团价". */
  group?: string
  /** What a presale costs in the end, and what of that is still to be paid after the deposit. */
  presell?: string
  rest?: string
  original?: string
}

/** In the credit shop. */
function creditsText({ detail: { credit_shop } }: Sale, { option }: Settled, { credit_text }: Words) {
  const ofOption = option?.activity.credit_shop
  const [credit = 0, money = '0'] = ofOption
    ? [ofOption.credit_shop_credit, ofOption.credit_shop_price]
    : [credit_shop?.min_price_credit, credit_shop?.min_price]
  return credit + credit_text + (Number(money) ? `+${money}元` : '')
}

/** What trade-ins cost; which price it will be turns out with the option. */
function exchangeText({ full_exchange_id, detail: { data: { goods } } }: Sale, { option }: Settled) {
  const { min, max } = goods.full_exchange_goods ?? { min: '0', max: '0' }
  return full_exchange_id && !option && Number(min) ? `￥${priceRange(min, max).replace('-', '~￥')}` : ''
}

function moneyText({ price, offer }: Ware, { ladder }: Settled) {
  const size = offer?.isLadder ? offer.sizes.find(({ level }) => level === ladder) : undefined
  return `￥${offer?.deposit?.pay ?? size?.price ?? offer?.price ?? price}`
}

function priceOf(sale: Sale, ware: Ware, settled: Settled, shop: Words) {
  const { goods } = sale.detail.data
  if (isFree(sale)) return '￥0'
  if (hasOwnButton(goods)) return goods.ext_field.buy_button_settings.price_text
  if (sale.creditGoods) return creditsText(sale, settled, shop)
  return exchangeText(sale, settled) || moneyText(ware, settled)
}

function groupText({ offer }: Ware) {
  if (offer?.isLadder) return '多人拼团更优惠'
  return offer?.sizes[0] && `${offer.sizes[0].people}人拼团价`
}

export function purchaseFace(sale: Sale, settled: Settled, shop: Words): PurchaseFace {
  const ware = wareOf(sale, settled.option)
  const { offer, original } = ware
  const isSettled = settled.option || !sale.detail.data.goods.has_option
  return {
    price: priceOf(sale, ware, settled, shop),
    group: groupText(ware),
    presell: offer?.deposit && `￥${offer.price}`,
    rest: offer?.deposit && isSettled ? `￥${Math.max(0, worth(offer.price) - worth(offer.deposit.counts)).toFixed(2)}` : undefined,
    original: worth(original) > 0 ? `￥${original}` : undefined,
  }
}
