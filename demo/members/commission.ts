/*
 * Answers the calls about the referral programme: its wording and switches, which are the same for
 * all members, and the earnings of one member. earningsOf decides who takes part: a member with at
 * least one order gets a fixed set of figures, and one with none, or with no readable count, gets
 * null. Handlers turn that null into the shared refusal, except where a plain zero will do.
 */
import { commissionApi } from '@/api/commissionApi'
import { generalApi } from '@/api/generalApi'
import { refuse, serve, serveMember } from '../server/serve'
import { perMember } from './members'

const NO_DISTRIBUTOR = 331200

/** Who has been with the shop for a while has joined its programme. */
const earningsOf = perMember('earnings', ({ order_num }) => Number(order_num) > 0
  ? { total: '1286.40', ready: '328.60', withdrawing: '120.00', waiting: '56.80', today: '18.50', orders: 42, ordersToday: 2, people: 16, peopleToday: 1, credits: '860', rank: 8 }
  : null)

const noDistributor = refuse('您还不是推广员', NO_DISTRIBUTOR)

serveMember(generalApi.commissionSet, () => ({
  agent_name: '推广人',
  commission: '佣金',
  withdraw: '提现',
  rank_open: '1',
  show_commission_level: 1,
  level_desc_s: '1',
  inviter_s: 1,
}))
serveMember(generalApi.getCommissionStatus, () => ({ is_open: '1' }))
// Tells only whether the member takes part; no orders are listed.
serveMember(generalApi.allCommissionOrder, (_, { member }) => earningsOf(member) ? {} : noDistributor)
serveMember(commissionApi.getRank, () => ({ open: 1 }))
// A member outside the programme gets 0 here and is not refused.
serveMember(commissionApi.getCommissionWithdraw, (_, { member }) => ({ data: { withdrawing_commission: earningsOf(member)?.withdrawing ?? 0 } }))
serve(generalApi.getCommissionAgreement, () => ({
  data: { agreement_title: '拾味推广人协议', agreement_content: '<p>好友通过您的分享下单并签收七天后，佣金计入可提现余额。</p>' },
}))

// Spreads one earnings record over the fields the app reads. The same head count of 16 goes out
// twice, as text in commission_child and as a number in inviter_total.
serveMember(generalApi.getCommissionData, (_, { member }) => {
  const earnings = earningsOf(member)
  // Must come before the answer is built, since every figure below is read from earnings.
  if (!earnings) return noDistributor
  return {
    agent_info: { avatar: member.avatar ?? '', nickname: member.nickname ?? '', level_name: '金牌推广人', agent_name: '老茶客' },
    commission_price: { can_withdraw: earnings.ready },
    total: {
      commission_total: earnings.total,
      commission_order: earnings.orders,
      commission_child: String(earnings.people),
      commission_rank: earnings.rank,
      integral_total: earnings.credits,
      integral_rank: -1,
      inviter_total: earnings.people,
      wait_settlement_commission: earnings.waiting,
      today_withdraw_total: earnings.today,
      today_commission_order: earnings.ordersToday,
      today_child: earnings.peopleToday,
    },
    wait_performance_award: '0',
  }
})
