import type { ShopFacts } from '../shop/shopFacts'
import type { GoodsBadge } from './activityBadge'
import type { Offer } from './offer'
import type { OfferedGoods } from './offerPrice'
import type { Activities } from '@/api/records/activity'
import { getActivityName, GOODS_ACTIVIYIES } from './activities'
import { getActNameText } from './activityBadge'
import { offerIn } from './offer'
import { usualPrice } from './offerPrice'

/** What the shop's rules make of a goods. */
export interface ActivityView {
  /** What this buyer pays outside of activities: "10.00", or "10.00-12.00" where the options differ. */
  price: string
  isMemberPrice: boolean
  /** The activity in which the goods is sold now. */
  running?: Offer
  /** One that starts later; until then it changes nothing. Lists don't say of which kind it is. */
  announced?: Offer
  /** The running activity's word on the picture. */
  badge?: GoodsBadge
}

/** Lists have the activities within the goods, the goods page has them beside it. */
export function activityView(goods: OfferedGoods, activities: Activities, shop: ShopFacts): ActivityView {
  const { member_price, preheat_activity } = activities
  const runningKind = getActivityName(activities)
  const announcedKind = GOODS_ACTIVIYIES.find(kind => kind === preheat_activity?.activity_type)
  const running = runningKind ? offerIn(goods, activities, runningKind) : undefined
  return {
    price: member_price ?? usualPrice(goods),
    isMemberPrice: member_price !== undefined,
    running,
    announced: announcedKind && offerIn(goods, { ...activities, [announcedKind]: preheat_activity }, announcedKind),
    badge: running && getActNameText(running, shop),
  }
}
