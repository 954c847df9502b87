import type { Activities, ActivityKind } from '@/api/records/activity'

/** What differs between the places that show goods. */
export interface GoodsBuild {
  /** True where an activity changes nothing. */
  asUsual?: (activities: Activities) => boolean
  /** The activities whose price shows here. */
  priced: readonly ActivityKind[]
  /** On the picture: the activity; "mark" has words of its own for it, and else marks what is recommended, new or popular. */
  badge?: 'activity' | 'mark'
  /** The shop's own tag before the title. */
  titleTag?: boolean
  /** What a distributor earns: a rebate or an estimate under the title, or an estimate on the picture. */
  commission?: 'rebate' | 'estimate' | 'banner'
  /** Coupons, reductions and free delivery; a rebate takes their place. */
  market?: boolean
  /** Writes an original price of 12345 as 1.23万 ("cut") or 1.2345万 ("full"). */
  money: 'cut' | 'full'
  sales: '销量' | '销量:' | '销量：'
  /** Shows sales above 999 as "999+". */
  salesCap?: boolean
  /** No original price, and sales only in an activity. */
  brief?: boolean
  /** Goods in an activity have the button "去购买". */
  buyNow?: boolean
  /** A list to buy from: only what can go into the cart has a button, and long prices are cut. */
  shelf?: boolean
  /** The goods cost nothing with a member card. */
  free?: boolean
  /** Above goods that the buyer may like, in place of "猜你喜欢". */
  likeTitle?: string
}

const priced: readonly ActivityKind[] = ['presell', 'seckill', 'groups', 'groupsRebate', 'groupsFission']

const card: GoodsBuild = {
  priced,
  badge: 'activity',
  titleTag: true,
  commission: 'rebate',
  market: true,
  money: 'cut',
  sales: '销量',
  salesCap: true,
}
const simple: GoodsBuild = { ...card, market: false, money: 'full', sales: '销量:', salesCap: false }
const marked: GoodsBuild = {
  ...simple,
  priced: priced.filter(name => name !== 'groupsFission'),
  badge: 'mark',
  titleTag: false,
  commission: 'banner',
  buyNow: true,
}
const plain: GoodsBuild = { asUsual: () => true, priced: [], money: 'full', sales: '销量:' }
/** With a full reduction, goods are sold at their normal price. */
const goodsList: GoodsBuild = { ...card, asUsual: ({ fullReduce }) => Boolean(fullReduce), shelf: true }

/** By the place that shows the goods. */
export const goodsBuilds = {
  goodsList,
  memberCard: { ...goodsList, free: true },
  category: { ...card, priced: [], badge: undefined, commission: undefined, market: false, shelf: true },
  cart: card,
  wholesale: { ...card, money: 'full' },
  goods: { ...simple, sales: '销量', likeTitle: '你可能会喜欢' },
  order: { ...simple, commission: 'estimate' },
  merchant: marked,
  member: marked,
  team: { ...marked, brief: true },
  commission: { ...marked, buyNow: false },
  giftCard: plain,
  quickBuy: plain,
  merchantCategory: { ...plain, sales: '销量：' },
} satisfies Record<string, GoodsBuild>

export type GoodsBuildName = keyof typeof goodsBuilds
