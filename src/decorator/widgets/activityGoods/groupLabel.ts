import type { ActivityGoodsItem } from '../goods/decorateGoodsItem'
import type { ActivityKind, GoodsActivity } from '@/api/records/activity'
import type { Flag } from '@/api/records/decoration'
import type { Offer } from '@/rules/goods/offer'
import { isOn } from '@/common/value'
import { rebateOf } from '@/rules/goods/rebate'

export interface GroupParams {
  showsales?: Flag
  showReward?: Flag
}

/** What the one who starts a group gets back. */
function rewardOf(activity: GoodsActivity, id: string) {
  const rebate = rebateOf(activity, id)
  return rebate && `返${rebate.name}${rebate.value}`
}

/** Who of a group pays nothing, by `inner_type`. */
const free: Partial<Record<string, string>> = { 1: '全员', 2: '随机' }

interface GroupLabel {
  /** The setting that shows it. */
  shows?: keyof GroupParams
  text: (goods: ActivityGoodsItem, activity: GoodsActivity) => string | undefined
}

/** What is said beside the size of a group. */
const labels: Partial<Record<ActivityKind, GroupLabel>> = {
  groups: { shows: 'showsales', text: ({ sales }) => `已拼${sales}件` },
  groupsRebate: { shows: 'showReward', text: ({ id }, activity) => rewardOf(activity, id) },
  groupsFission: { text: (_, { inner_type }) => `${free[inner_type] ?? '顺位'}免单` },
}

/** The size of a goods' groups, and what is special about them; nothing when buyers buy alone. */
export function groupLabel(goods: ActivityGoodsItem, { kind, activity, sizes: [size], isLadder }: Offer, params: GroupParams) {
  const label = labels[kind]
  if (!label || !size) return
  return {
    size: isLadder ? '阶梯团' : `${size.people}人团`,
    text: !label.shows || isOn(params[label.shows]) ? label.text(goods, activity) : undefined,
  }
}
