import type { ActivityGoodsItem } from '../goods/decorateGoodsItem'
import type { GroupParams } from './groupLabel'
import type { ActivityKind, GoodsActivity } from '@/api/records/activity'
import type { Flag } from '@/api/records/decoration'
import { formatMoney, money } from '@/common/price'
import { isOn } from '@/common/value'
import { offerIn } from '@/rules/goods/offer'
import { lowest } from '@/rules/goods/priceRange'
import { upTo999 } from '@/rules/goods/soldText'
import { groupLabel } from './groupLabel'

/** What the shop wants its cards to tell. */
export interface FaceParams extends GroupParams {
  showSaleDeposit?: Flag
  salesProgress?: Flag
  salestext?: string
  showprice?: Flag
  orginalPrice?: Flag
  /** What groups call the original price. */
  pricetext?: string
}

/** What a card shows of a goods in an activity. */
export interface ActivityFace {
  /** Several buyers buy it together. */
  isGroup: boolean
  /** The title gets one line, not two. */
  short: boolean
  /** Before the title. */
  tag?: string
  subTitle?: string
  deposit?: string
  progress?: { sold: string, sales: string }
  group?: { size: string, text?: string }
  price?: string
  original?: string
  sales?: string
}

const short = (price: string) => money(lowest(price), { wan: 'cut' })

function progressOf({ activity_sales, original_stock }: GoodsActivity) {
  return { sold: `${Math.floor(100 * activity_sales / (original_stock || 1))}%`, sales: `销量${upTo999(activity_sales)}` }
}

/** Cards in a row that scrolls sideways have less room. */
export function activityFace(goods: ActivityGoodsItem, kind: ActivityKind, params: FaceParams, scrolls: boolean): ActivityFace {
  const offer = offerIn(goods, goods.activities, kind)
  // Once the activity is over, the goods costs what it always does.
  const { price, beside } = offer ?? { price: goods.price, beside: goods.original_price }
  const group = offer && groupLabel(goods, offer, params)
  const onTitle = !scrolls && !group?.text
  const hasOriginal = isOn(params.orginalPrice) && Number.parseFloat(beside) > 0
  const hasProgress = kind === 'seckill' && !scrolls
  const face = {
    isGroup: Boolean(group),
    tag: onTitle ? group?.size : undefined,
    subTitle: scrolls ? undefined : goods.sub_title,
    deposit: offer?.deposit && isOn(params.showSaleDeposit) ? `定金￥${formatMoney(offer.deposit.pay)}抵￥${formatMoney(offer.deposit.counts)}` : undefined,
    progress: offer && hasProgress && isOn(params.salesProgress) ? progressOf(offer.activity) : undefined,
    group: onTitle ? undefined : group,
    price: isOn(params.showprice) ? short(price) : undefined,
    original: hasOriginal ? `${group ? `${params.pricetext || '单买价'} ` : ''}¥${short(beside)}` : undefined,
    sales: !group && !hasProgress && isOn(params.showsales) ? `${params.salestext || '销量'}${upTo999(goods.sales)}` : undefined,
  }
  const { subTitle, deposit, progress } = face
  return { ...face, short: scrolls || Boolean(subTitle && (deposit || progress || face.group) && (face.original || face.sales)) }
}
