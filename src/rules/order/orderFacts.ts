import type { OrderGoods, PlacedOrder } from '@/api/records/placedOrder'
import { dateUtils } from '@/common/date'

export const GROUPS = 3
export const GROUPS_REBATE = 4
export const GROUPS_FISSION = 6
export const PRESALE = 1
const TEAMS = [GROUPS, GROUPS_REBATE, GROUPS_FISSION]
export const LOCAL_LIFE = [20, 23, 25]
const REFUNDED = [10, 11]

const isFetched = ({ type }: OrderGoods) => type === 0 || type === 8 || type === 9

/** Not a number where no time is set; nothing is before or after it then. */
const timestamp = (time = '') => dateUtils.parse(time).getTime()

/** Of a presale with a deposit: what can be paid now, and until when. */
function presaleStage({ activity_type, presell_data, extra_discount_rules_package: { presell } }: PlacedOrder, now: number) {
  if (activity_type !== PRESALE || presell_data?.type !== 0) return
  if (presell_data.status !== 1) return { isDeposit: true }
  const [opens, ends] = [timestamp(presell?.pay_final_start_time), timestamp(presell?.end_time)]
  if (opens > now) return { opens }
  return ends > now ? { ends } : {}
}

/** What everything about an order depends on: its state in words, its buttons, its countdown. */
export function orderFacts(order: PlacedOrder, now = Date.now()) {
  const { status, activity_type, dispatch_type, goods_type, create_from, orderGoods, team, visits, presell_data, refund_finish, auto_close_time } = order
  const presale = presaleStage(order, now)
  const isTeam = TEAMS.includes(activity_type)
  /** What is done at the point. */
  const verifyWord: '自提' | '核销' = orderGoods[0] && isFetched(orderGoods[0]) ? '自提' : '核销'
  return {
    presale,
    /** When an unpaid order closes, or the next step of a presale begins or ends. */
    countsTo: status === 0 ? presale?.opens ?? presale?.ends ?? timestamp(auto_close_time) : undefined,
    /** A presale whose deposit was paid goes on. */
    isCancellable: status === 0 && (activity_type !== PRESALE || (presell_data !== undefined && presell_data.status !== 1)),
    /** All of its goods went back. */
    isRefunded: refund_finish || (orderGoods.length > 0 && orderGoods.every(({ refund_status }) => REFUNDED.includes(refund_status))),
    isTeam,
    isFormed: isTeam && team?.success === 1,
    isForming: isTeam && team?.success === 0 && status === 10,
    hasFailed: isTeam && team?.success === 2 && status === -1,
    isLocalLife: LOCAL_LIFE.includes(goods_type),
    /** Picked up or verified at a point. */
    isAtPoint: dispatch_type === '20',
    /** Its page begins with the code for that; a team has to be complete first. */
    hasCode: dispatch_type === '20' && !(isTeam && status === 10),
    /** Comes in parcels that can be followed. */
    isPosted: dispatch_type === '10' && create_from !== 80,
    /** Who wants to return it talks to the shop. */
    hasService: status > 0 && Boolean(visits?.refund_status),
    verifyWord,
  }
}
export type OrderFacts = ReturnType<typeof orderFacts>
