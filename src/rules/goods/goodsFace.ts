import type { ActivityName } from './activities'
import type { GoodsBadge } from './goodsBadge'
import type { GoodsBuild } from './goodsBuilds'
import type { MarketTag } from './marketTags'
import type { Amount, Goods } from '@/api/records/goods'
import { money } from '@/common/price'
import { isOn } from '@/common/value'
import { showCommissionIntegral } from '@/store/creditCommission'
import { useSettingStore } from '@/store/setting'
import { activityPrice, frontMoney, takesDeposit } from './activityPrice'
import { badgeOf } from './goodsBadge'
import { marketTags } from './marketTags'
import { priceText } from './priceText'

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

type Activity = ActivityName | ''

const WHOLESALE = 8
const isAboveZero = (amount?: Amount | null) => Number.parseFloat(String(amount)) > 0

function priceOf(goods: Goods, activity: Activity, { priced, shelf, free }: GoodsBuild): Amount {
  if (free) return 0
  const { price, activities: { member_price } } = goods
  const own = activity && priced.includes(activity) ? activityPrice(goods, activity) : undefined
  return shelf ? money(own ?? member_price ?? price, { wan: 'cut' }) : member_price ?? own ?? price
}

function originalOf({ original_price, type }: Goods, activity: Activity, { money: wan, free }: GoodsBuild) {
  if (free || activity === 'presell' || type === WHOLESALE || !isAboveZero(original_price)) return
  return `￥${money(original_price, { wan })}`
}

function depositOf(goods: Goods, activity: Activity, { priced }: GoodsBuild) {
  if (activity !== 'presell' || !priced.includes(activity) || !takesDeposit(goods)) return
  const { front_money, front_money_deduct } = frontMoney(goods)
  return `￥${front_money}抵￥${money(front_money_deduct)}`
}

/** What a distributor earns with the goods, in money and in credits. */
function commissionOf({ activities: { commission, integral_commission, presell } }: Goods, kind: GoodsBuild['commission']) {
  const inMoney = isAboveZero(commission) ? `￥${commission}` : ''
  if (kind !== 'rebate') return kind && inMoney && `预计佣金${inMoney}`
  const inCredits = showCommissionIntegral() && isAboveZero(integral_commission)
    ? `${useSettingStore().systemSetting.credit_text || '积分'}${integral_commission}`
    : ''
  const earned = [inMoney, inCredits].filter(Boolean).join('+')
  return presell || !earned ? '' : `预计返利${earned}`
}

function salesOf({ sales, ext_field }: Goods, activity: Activity, build: GoodsBuild) {
  if (!isOn(ext_field.show_sales) || build.free || (activity === 'seckill' && !build.shelf)) return
  return build.sales + (build.salesCap && sales > 999 ? '999+' : sales)
}

function buttonOf({ perm_buy, stock }: Goods, activity: Activity, { shelf, free, buyNow }: GoodsBuild): GoodsFace['button'] {
  if (shelf) return !free && !activity && perm_buy && stock > 0 ? 'add' : undefined
  if (!activity) return 'add'
  // A presale is paid in steps, which its own page explains.
  if (activity !== 'presell') return buyNow ? 'buyNow' : 'open'
}

export function goodsFace(goods: Goods, build: GoodsBuild): GoodsFace {
  const { title_tag, title_tag_color } = goods.ext_field
  const activity = build.activity(goods.activities)
  const face = {
    soldOut: goods.stock < 1,
    received: Boolean(build.free) && isOn(goods.activities.member_card_free_goods?.status),
    badge: badgeOf(goods, activity, build.badge),
    tag: build.titleTag && title_tag ? { text: title_tag, color: title_tag_color } : undefined,
  }
  // An activity doesn't reveal a price that this buyer may not see.
  const words = priceText(goods.perm_price ? goods : { ...goods, activities: [] })
  if (words !== null) return { ...face, words }

  const commission = commissionOf(goods, build.commission)
  return {
    ...face,
    price: priceOf(goods, activity, build),
    wholesale: goods.type === WHOLESALE,
    original: originalOf(goods, activity, build),
    deposit: depositOf(goods, activity, build),
    [build.commission === 'banner' ? 'banner' : 'commission']: commission,
    market: build.market && !commission ? marketTags(goods) : [],
    sales: salesOf(goods, activity, build),
    button: buttonOf(goods, activity, build),
  }
}
