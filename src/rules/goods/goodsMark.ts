/*
 * Picks one badge for a card: the running activity's if it has a word here, else the first that
 * applies of recommended, new and popular.
 */
import type { GoodsBadge } from './activityBadge'
import type { ActivityView } from './activityView'
import type { ActivityKind } from '@/api/records/activity'
import type { Goods } from '@/api/records/goods'

const words: Partial<Record<ActivityKind, string>> = { presell: '预售', seckill: '限时秒杀', groups: '多人拼团', groupsRebate: '拼团返利' }

/** The badge of cards that mark goods also without an activity. */
export function markOf({ is_recommand, is_new, is_hot }: Goods, { running, badge }: ActivityView): GoodsBadge | undefined {
  const act = running && words[running.kind]
  // A kind without a word, such as `groupsFission`, falls through to the marks below. Otherwise
  // only the text is replaced; the badge keeps its icon and class.
  if (badge && act) return { ...badge, act }
  if (is_recommand) return { act: '推荐', css: 'recommand' }
  if (is_new) return { act: '新品', css: 'new' }
  if (is_hot) return { act: '热卖', css: 'hot' }
}
