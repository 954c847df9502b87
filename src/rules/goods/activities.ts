import type { Activities, ActivityKind } from '@/api/records/activity'

/** What a goods can take part in. Of several, the first in this order counts. */
export const GOODS_ACTIVIYIES: readonly ActivityKind[] = ['presell', 'seckill', 'groups', 'groupsRebate', 'groupsFission', 'fullReduce', 'workDiscount', 'periodicBuy']

/** Activities with a goods page of their own, in place of the one that the shop decorated. */
export const ACTIVE_DECORATE_NAME = GOODS_ACTIVIYIES

/** Beside these, a goods can also be bought alone at its normal price. */
export const SINGLE_BUY_ACTIVE = ['groups', 'seckill', 'groupsRebate', 'groupsFission', 'workDiscount', 'periodicBuy'] as const satisfies readonly ActivityKind[]

/** What makes a goods an activity goods: announced activities count, full reductions don't. */
export const Goods_Activity = ['presell', 'seckill', 'groups', 'groupsRebate', 'preheat_activity', 'groupsFission', 'workDiscount', 'periodicBuy'] as const

/** The kinds of reward pop-up, by the server's `popup_type`. */
export const POP_TYPE = ['1', '2', '3', '4'] as const

/** The activity that counts for a goods; empty when it takes part in none. */
export const getActivityName = (activities: Activities): ActivityKind | '' => GOODS_ACTIVIYIES.find(kind => activities[kind]) ?? ''

export const isActivityGoods = (activities: Activities) => Goods_Activity.some(name => activities[name])
