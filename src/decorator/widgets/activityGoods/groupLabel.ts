import type { ActivityGoodsItem } from '../goods/decorateGoodsItem'
import type { ActivityKind, GoodsActivity } from '@/api/records/activity'
import type { Flag } from '@/api/records/decoration'
import type { Offer } from '@/rules/goods/offer'
import { isOn } from '@/common/value'

export interface GroupParams {
  showsales?: Flag
  showReward?: Flag
}

/** What the one who starts a group gets back. */
function rewardOf({ rules }: GoodsActivity, id: string) {
  const balance = rules.rebate_balance[id]
  const credit = rules.rebate_credit[id]
  const { money } = rules.rebate_red_package
  switch (rules.rebate_type) {
    case '1': return '返优惠券'
    case '2': return balance && (balance.type === '1' ? `返余额${balance.value}%` : `返余额￥${balance.value}`)
    case '3': return credit ? `返积分${credit}` : undefined
    case '4': return money ? `返红包￥${money}` : undefined
  }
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
