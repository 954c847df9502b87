import type { OfferedGoods } from './offerPrice'
import type { Activities, ActivityKind, GoodsActivity } from '@/api/records/activity'
import { dateUtils } from '@/common/date'
import { depositOf, isLadder, offerPrice, priceBeside } from './offerPrice'

/** A group that buyers can open. */
export interface GroupSize {
  /** What the server calls the size. */
  level: string
  people: number
  price: string
}

/** A goods in one of its activities. Prices are ranges where the options differ: "10.00-12.00". */
export interface Offer {
  kind: ActivityKind
  /** The server's record, for what only this kind of activity has. */
  activity: GoodsActivity
  price: string
  /** What the goods costs without the activity: bought alone, or before. */
  beside: string
  /** A presale may take `pay` first, which later counts for more. */
  deposit?: { pay: string, counts: string, endsAt?: number }
  /** For buyers who buy together; else empty. */
  sizes: GroupSize[]
  /** Each size has a price of its own. */
  isLadder: boolean
  /** What is left for the activity. Lists aren't told: there it can be 0. */
  stock: number
  /** How many more this buyer may have, if there is a limit. */
  limit?: number
  /** In milliseconds. */
  startsAt?: number
  endsAt?: number
}

const timeOf = (text: string) => dateUtils.parse(text).getTime() || undefined

const together: ActivityKind[] = ['groups', 'groupsRebate', 'groupsFission']
/** Part of the stock is set aside for these. */
const withOwnStock: ActivityKind[] = [...together, 'seckill', 'periodicBuy']

function sizesOf(kind: ActivityKind, { rules, every_ladder_min_price }: GoodsActivity, price: string) {
  if (!together.includes(kind)) return []
  return Object.entries(rules.success_num).map(([level, people = 0]) => ({ level, people, price: every_ladder_min_price[level] ?? price }))
}

function stockOf({ stock, has_option }: OfferedGoods, kind: ActivityKind, { activity_stock, presell_stock, goods_info }: GoodsActivity) {
  if (kind === 'presell') return has_option ? presell_stock : goods_info.presell_stock
  return withOwnStock.includes(kind) ? Math.min(stock, activity_stock) : stock
}

function limitOf(kind: ActivityKind, { rules, buy_count, buy_limit, limit_num, member_goods_count }: GoodsActivity) {
  if (kind === 'presell') return buy_limit ? Math.max(0, limit_num - member_goods_count) : undefined
  return kind === 'groupsFission' || rules.limit_type === '0' ? undefined : Math.max(0, rules.limit_num - buy_count)
}

/** A goods in its activity of this kind, which runs or is announced. */
export function offerIn(goods: OfferedGoods, activities: Activities, kind: ActivityKind): Offer | undefined {
  const activity = activities[kind] ?? activities.preheat_activity
  if (!activity) return
  const price = offerPrice(goods, activities, kind, activity)
  const deposit = depositOf(goods, activity)
  return {
    kind,
    activity,
    price,
    beside: priceBeside(goods, activities, kind),
    deposit: deposit && { ...deposit, endsAt: timeOf(activity.pay_front_end_time) },
    sizes: sizesOf(kind, activity, price),
    isLadder: isLadder(kind, activity),
    stock: stockOf(goods, kind, activity),
    limit: limitOf(kind, activity),
    startsAt: timeOf(activity.start_time),
    endsAt: timeOf(activity.end_time),
  }
}
