import type { ActivityName } from './activities'
import type { GoodsBuild } from './goodsBuilds'
import type { Goods } from '@/api/records/goods'
import { getActNameText } from './activityLabel'

export interface GoodsBadge {
  act: string
  icon?: string
  /** A class of the card. */
  css: string
}

/** The words of the cards that mark goods also without an activity. */
const marks: Partial<Record<ActivityName | '', string>> = { presell: '预售', seckill: '限时秒杀', groups: '多人拼团', groupsRebate: '拼团返利' }

function markOf(goods: Goods, activity: ActivityName | ''): GoodsBadge | undefined {
  const act = marks[activity]
  if (act) return { ...getActNameText(goods), act }
  if (goods.is_recommand) return { act: '推荐', css: 'recommand' }
  if (goods.is_new) return { act: '新品', css: 'new' }
  if (goods.is_hot) return { act: '热卖', css: 'hot' }
}

/** The badge on the picture of a goods. */
export function badgeOf(goods: Goods, activity: ActivityName | '', badge: GoodsBuild['badge']): GoodsBadge | undefined {
  if (badge === 'mark') return markOf(goods, activity)
  const label = getActNameText(goods)
  return badge && label.act ? label : undefined
}
