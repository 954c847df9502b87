import type { Amount } from './goods'
import type { Flag } from './settings'

/** What the shop calls the parts of its commission programme. */
type Word = 'agent_name' | 'agent_commission' | 'agent_integral' | 'commission' | 'count_commission' | 'can_withdraw_commission' | 'withdraw' | 'withdraw_detail'
  | 'my_down_line' | 'xinzengxiaxian' | 'commission_order' | 'commission_rank' | 'integral_rank' | 'commission_assessment'
/** What the programme's pages show, or lead to. */
type Switch = 'rank_open' | 'show_commission_level' | 'level_desc_s' | 'order_s' | 'child_s' | 'inviter_s'

export type CommissionSetting = Partial<Record<Word, string>> & Partial<Record<Switch, Flag>>

type Count = number | string

/** What a distributor has earned, and through whom. */
export interface CommissionData {
  agent_info: {
    avatar: string
    nickname: string
    level_name: string
    /** The one who invited this distributor. */
    agent_name: string
  }
  commission_price: { can_withdraw: Amount }
  total: Partial<{
    commission_total: Amount
    commission_order: Count
    commission_child: Count
    /** 0 or -1 for a place beyond the list. */
    commission_rank: Count
    integral_total: Count
    integral_rank: Count
    inviter_total: Count
    wait_settlement_commission: Amount
    today_withdraw_total: Amount
    today_commission_order: Count
    today_child: Count
  }>
  wait_performance_award: Count
}

export interface CommissionAgreement {
  agreement_title: string
  agreement_content: string
}
