import type { GroupsSuccess } from '@/api/records/paidOrder'
import type { RouteTarget } from '@/common/route'

const teamPages: Partial<Record<string, string>> = {
  groups: '/pagesGoods/groups/detail',
  groupsRebate: '/pagesGoods/groupsRebate/detail',
  groupsFission: '/pagesGoods/groupsFission/detail',
}

interface PaidOrder {
  /** Several for a purchase from several merchants. */
  ids: string[]
  /** Of its goods; "2" are codes of cards. */
  type: string
  team?: GroupsSuccess
}

/** What a buyer does next with the order: the button's text, and where it leads. */
export function orderButton({ ids: [order_id = ''], type, team }: PaidOrder, is_merchant: boolean): { text: string, target: RouteTarget } {
  const order = { path: '/pagesOrder/detail', query: { order_id } }
  if (team?.success === 0) {
    const { plugin, team_id } = team
    const path = teamPages[plugin]
    return { text: '邀请好友', target: path ? { path, query: { team_id } } : order }
  }
  if (type === '2') return { text: '查看卡密', target: order }
  return { text: '查看订单', target: is_merchant ? { path: '/pagesOrder/list' } : order }
}
