import type { ShopFacts } from '../shop/shopFacts'
import type { GoodsBadge } from './activityBadge'
import type { ActivityView } from './activityView'
import type { GoodsBuild } from './goodsBuilds'
import type { MarketTag } from './marketTags'
import type { Offer } from './offer'
import type { Goods } from '@/api/records/goods'
import type { Amount } from '@/common/price'
import { money } from '@/common/price'
import { activityView } from './activityView'
import { WHOLESALE } from './cartTap'
import { earnedMoney, earnings } from './earnings'
import { markOf } from './goodsMark'
import { isDiscount } from './listPrice'
import { marketTags } from './marketTags'
import { lowest } from './priceRange'
import { priceText } from './priceText'
import { upTo999 } from './soldText'

/** What a card shows of a goods. */
export interface GoodsFace {
  soldOut: boolean
  /** The buyer had it free, with a member card. */
  received: boolean
  badge?: GoodsBadge
  tag?: { text: string, color?: string }
  /** The shop's words in place of a price; then nothing else tells of money, and nothing can be bought. */
  words?: string
  price?: Amount
  wholesale?: boolean
  original?: string
  deposit?: string
  commission?: string
  /** A commission that stands on the picture. */
  banner?: string
  market?: MarketTag[]
  sales?: string
  /** A cart that adds the goods, a cart that opens its page, or the button "去购买", which opens it too. */
  button?: 'add' | 'open' | 'buyNow'
}

function priceOf({ price, isMemberPrice }: ActivityView, offer: Offer | undefined, { shelf, free }: GoodsBuild): Amount {
  if (free) return 0
  // Only shelves prefer the activity's price to the member's.
  const shown = lowest(offer && (shelf || !isMemberPrice) ? offer.price : price)
  return shelf ? money(shown, { wan: 'cut' }) : shown
}

function originalOf({ original_price, type }: Goods, price: Amount, running: Offer | undefined, { money: wan, free, brief }: GoodsBuild) {
  if (free || brief || running?.kind === 'presell' || type === WHOLESALE || !isDiscount(original_price, String(price))) return
  return `￥${money(original_price, { wan })}`
}

/** What a distributor earns with the goods. */
function commissionOf({ activities }: Goods, kind: GoodsBuild['commission'], shop: ShopFacts) {
  const isRebate = kind === 'rebate'
  const earned = isRebate ? !activities.presell && earnings(activities, shop) : kind && earnedMoney(activities)
  return earned ? `预计${isRebate ? '返利' : '佣金'}${earned}` : ''
}

function salesOf({ sales, ext_field }: Goods, running: Offer | undefined, build: GoodsBuild) {
  if (!ext_field.show_sales || build.free || (build.brief && !running) || (running?.kind === 'seckill' && !build.shelf)) return
  return build.sales + (build.salesCap ? upTo999(sales) : sales)
}

function buttonOf({ perm_buy, stock }: Goods, running: Offer | undefined, { shelf, free, buyNow }: GoodsBuild): GoodsFace['button'] {
  if (shelf) return !free && !running && perm_buy && stock > 0 ? 'add' : undefined
  if (!running) return 'add'
  // A presale is paid in steps, which its own page explains.
  if (running.kind !== 'presell') return buyNow ? 'buyNow' : 'open'
}

export function goodsFace(goods: Goods, build: GoodsBuild, shop: ShopFacts): GoodsFace {
  const { activities, ext_field: { title_tag, title_tag_color } } = goods
  const view = activityView(goods, activities, shop)
  const running = build.asUsual?.(activities) ? undefined : view.running
  const offer = running && build.priced.includes(running.kind) ? running : undefined
  const face = {
    soldOut: goods.stock < 1,
    received: Boolean(build.free) && activities.member_card_free_goods.status,
    badge: build.badge === 'mark' ? markOf(goods, view) : build.badge && view.badge,
    tag: build.titleTag && title_tag ? { text: title_tag, color: title_tag_color } : undefined,
  }
  // An activity doesn't reveal a price that this buyer may not see.
  const words = priceText(goods.perm_price ? goods : { ...goods, activities: undefined })
  if (words !== null) return { ...face, words }

  const price = priceOf(view, offer, build)
  const commission = commissionOf(goods, build.commission, shop)
  return {
    ...face,
    price,
    wholesale: goods.type === WHOLESALE,
    original: originalOf(goods, price, running, build),
    deposit: offer?.deposit && `￥${lowest(offer.deposit.pay)}抵￥${money(offer.deposit.counts)}`,
    [build.commission === 'banner' ? 'banner' : 'commission']: commission,
    market: build.market && !commission ? marketTags(goods) : [],
    sales: salesOf(goods, running, build),
    button: buttonOf(goods, running, build),
  }
}
