import type { ActivityGoodsItem } from '../../loaders/decorateGoodsItem'
import type { GroupParams } from './groupLabel'
import type { ActivityKind, Amount } from '@/api/records/goods'
import type { Flag } from '@/api/records/settings'
import { formatMoney, money } from '@/common/price'
import { isOn } from '@/common/value'
import { activityPrice, frontMoney, takesDeposit } from '@/rules/goods/activityPrice'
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
  price?: Amount
  original?: string
  sales?: string
}

const upTo999 = (sales: number) => sales > 999 ? '999+' : String(sales)

/** The buyer's price in the activity; without a part in one, the usual price. */
function priceOf(goods: ActivityGoodsItem, kind: ActivityKind) {
  const { price, activities } = goods
  const ownPrice = isOn(activities.presell?.member_price) ? activities.member_price : undefined
  return money(activityPrice(goods, kind) ?? ownPrice ?? price, { wan: 'cut' })
}

function depositOf(goods: ActivityGoodsItem) {
  const { front_money, front_money_deduct } = frontMoney(goods)
  return `定金￥${formatMoney(front_money ?? 0)}抵￥${formatMoney(front_money_deduct ?? 0)}`
}

function progressOf({ activities: { seckill } }: ActivityGoodsItem) {
  const sold = Number(seckill?.activity_sales ?? 0)
  return { sold: `${Math.floor(100 * sold / Number(seckill?.original_stock || 1))}%`, sales: `销量${upTo999(sold)}` }
}

/** Cards in a row that scrolls sideways have less room. */
export function activityFace(goods: ActivityGoodsItem, kind: ActivityKind, params: FaceParams, scrolls: boolean): ActivityFace {
  const group = groupLabel(goods, kind, params)
  const onTitle = !scrolls && !group?.text
  const hasOriginal = isOn(params.orginalPrice) && Number.parseFloat(String(goods.productprice)) > 0
  const original = `¥${money(goods.productprice, { wan: 'cut' })}`
  const hasProgress = kind === 'seckill' && !scrolls
  const face = {
    isGroup: Boolean(group),
    tag: onTitle ? group?.size : undefined,
    subTitle: scrolls ? undefined : goods.sub_title,
    deposit: kind === 'presell' && isOn(params.showSaleDeposit) && takesDeposit(goods) ? depositOf(goods) : undefined,
    progress: hasProgress && isOn(params.salesProgress) ? progressOf(goods) : undefined,
    group: onTitle ? undefined : group,
    price: isOn(params.showprice) ? priceOf(goods, kind) : undefined,
    original: hasOriginal ? `${group ? `${params.pricetext || '单买价'} ` : ''}${original}` : undefined,
    sales: !group && !hasProgress && isOn(params.showsales) ? `${params.salestext || '销量'}${upTo999(goods.sales)}` : undefined,
  }
  const { subTitle, deposit, progress } = face
  return { ...face, short: scrolls || Boolean(subTitle && (deposit || progress || face.group) && (face.original || face.sales)) }
}
