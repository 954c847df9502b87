import type { ShopFacts } from '../shop/shopFacts'
import type { Offer } from './offer'
import type { ActivityKind } from '@/api/records/activity'

/** A word on the picture of a goods. */
export interface GoodsBadge {
  act: string
  icon?: string
  /** A class of the card. */
  css: string
}

const badges: Partial<Record<ActivityKind, GoodsBadge>> = {
  seckill: { act: '秒杀', icon: 'icon-m-shandian', css: 'seckill-tag' },
  presell: { act: '预售', css: 'hot' },
  workDiscount: { act: '好友价', css: 'workDiscount-tag' },
  groups: { act: '拼团', icon: 'icon-m-pintuan2-1', css: 'groups-tag' },
  groupsRebate: { act: '拼团返利', icon: 'icon-m-pintuan2-1', css: 'groups-tag' },
  groupsFission: { act: '拼团免单', icon: 'icon-m-miandan', css: 'groups-fission-tag' },
}

/** Words that take the place of the usual ones. */
function ownWord({ kind, activity }: Offer, { groups_fission }: ShopFacts) {
  if (kind === 'groupsFission') return groups_fission.pintuanmiandan
  if (kind === 'workDiscount' && activity.inner_type === '0') return '群友价'
}

/** How an activity is marked; some aren't. */
export function getActNameText(offer: Offer, shop: ShopFacts): GoodsBadge | undefined {
  const badge = badges[offer.kind]
  return badge && { ...badge, act: ownWord(offer, shop) ?? badge.act }
}
