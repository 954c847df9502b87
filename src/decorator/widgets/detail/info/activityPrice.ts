/*
 * Turns the activity that runs on a goods into the texts, picture and countdowns shown with its
 * price. The kind of the running offer picks a function from `faces`, which builds the result from
 * the offer and the facts about goods, shop and buyer; small helpers word prices, list price and
 * group size. Nothing is kept between calls. A kind without an entry yields undefined, so a new
 * kind shows no activity price until it gets one.
 */
import type { GoodsPage } from '../goodsPage'
import type { ActivityKind } from '@/api/records/activity'
import type { Offer } from '@/rules/goods/offer'
import type { ShopFacts } from '@/rules/shop/shopFacts'
import { formatMoney, money } from '@/common/price'
import { worth } from '@/rules/goods/listPrice'

/** What the goods page says of a price in an activity. */
export interface ActivityPrice {
  /** The picture behind it. */
  ground: string
  /** What price it is, and what a group gets: "定金", "3人拼团价". */
  labels?: string[]
  price: string
  forMembers?: boolean
  /** The list price. */
  original?: string
  note?: string
  /** What to wait for; the first that lies ahead counts. */
  ends: { words: string, at?: number }[]
}

interface Facts extends Pick<GoodsPage, 'goods' | 'view'>, Pick<ShopFacts, 'groups_fission'> {
  /** This buyer pays less than others outside of activities. */
  isMember: boolean
}

/** "10-12.5" as "10.00-12.50". */
const exact = (range: string) => range.split('-').map(end => money(end, { fixed2: true })).join('-')
/**
 * Of a range only the lower end comes out: 10 to 12 reads "10.00".
 */
const exactLowest = (range: string) => money(range, { fixed2: true })
/**
 * Goods can come with a list price of 0; the line is then left out instead of reading "￥0.00".
 */
const listPrice = ({ goods: { original_price } }: Facts) => worth(original_price) > 0 ? `￥${exact(original_price)}` : undefined
const untilEnd = ({ endsAt }: Offer, words = '距活动结束') => [{ words, at: endsAt }]
/**
 * With an `inner_type` of '1' there are several sizes and no single number to name; otherwise the
 * first size counts, or 0 if there is none.
 */
const groupSize = ({ activity, sizes }: Offer) => activity.inner_type === '1' ? '人多更优惠' : `${sizes[0]?.people ?? 0}人拼团价`

const faces: Partial<Record<ActivityKind, (offer: Offer, facts: Facts) => ActivityPrice>> = {
  // A deposit of 5 that counts as 8 reads 定金, ￥5.00 and 可抵扣￥8, and its own end is waited for
  // before that of the activity. Without a deposit the presale price takes its place, the first
  // end has no time, and only then can the price be marked as one for members.
  presell: ({ price, deposit, activity, endsAt }, facts) => ({
    ground: 'decorate/presell/presell_def.png',
    labels: [deposit ? '定金' : '预售价'],
    price: `￥${exactLowest(deposit?.pay ?? price)}`,
    forMembers: !deposit && activity.member_price && facts.view.isMemberPrice,
    original: listPrice(facts),
    note: deposit && `可抵扣￥${formatMoney(deposit.counts)}`,
    ends: [{ words: '距定金结束还剩', at: deposit?.endsAt }, { words: '距活动结束还剩', at: endsAt }],
  }),
  seckill: offer => ({
    ground: 'decorate/seckill/seckill_def.png',
    price: `¥${exact(offer.price)}`,
    note: `仅剩${offer.stock}件`,
    ends: untilEnd(offer),
  }),
  // Only the lowest price is told, so goods with options get 起 to say that others may cost more.
  groups: (offer, facts) => ({
    ground: 'decorate/groups/groups_def.png',
    labels: [groupSize(offer)],
    price: `¥${exactLowest(offer.price)}${facts.goods.has_option ? '起' : ''}`,
    original: listPrice(facts),
    ends: untilEnd(offer),
  }),
  groupsRebate: (offer, facts) => ({
    ground: 'decorate/groups_rebate/groupsrebate_def.png',
    labels: [groupSize(offer)],
    price: `¥${exactLowest(offer.price)}`,
    original: listPrice(facts),
    ends: untilEnd(offer, '活动剩余时间'),
  }),
  // With the shop's words 免 and 免单, a size of 3 and 4 free orders, the labels read 3人成团即享免单 and
  // 已免单4单.
  groupsFission: (offer, { goods, groups_fission: { mian, miandan } }) => ({
    ground: 'decorate/groups_fission/groupsfission_def.png',
    labels: [`${offer.sizes[0]?.people ?? 0}人成团即享${miandan}`, `已${mian}单${offer.activity.free_number_count}单`],
    price: `¥${exactLowest(offer.price)}`,
    original: `￥${exact(goods.original_price)}`,
    ends: untilEnd(offer, '活动剩余时间'),
  }),
  // The note names the lowest price outside of the activity, not the list price.
  workDiscount: (offer, { view, isMember }) => ({
    ground: `decorate/work_discount/${offer.activity.inner_type === '0' ? 'work' : 'friend'}.png`,
    price: `¥${exactLowest(offer.price)}`,
    forMembers: isMember,
    note: `原价:￥${exactLowest(view.price)}`,
    ends: untilEnd(offer),
  }),
  // A range gets the currency sign at both ends: "10.00-12.00" becomes "￥10.00~￥12.00". A single
  // price has no hyphen and stays as it is.
  periodicBuy: offer => ({
    ground: 'decorate/periodicBuy/periodicBuy-def.png',
    price: `￥${exact(offer.price).replace('-', '~￥')}`,
    ends: untilEnd(offer),
  }),
}

/** Nothing where the goods is sold at its usual price, also with a full reduction. */
export function activityPrice(facts: Facts) {
  const { running } = facts.view
  return running && faces[running.kind]?.(running, facts)
}
