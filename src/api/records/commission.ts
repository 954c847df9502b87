import type { ReadFields } from '@/common/read'
import { amount, flag, number, or, record, text } from '@/common/read'

/** What the shop calls the parts of its commission programme, and what the programme's pages show or lead to. */
export const commissionSetting = {
  agent_name: or(text, '推广员'),
  agent_commission: or(text, '推广佣金'),
  /** These few are made of other words while the shop has none. */
  agent_integral: text,
  can_withdraw_commission: text,
  integral_rank: text,
  commission: or(text, '佣金'),
  /** What a distributor earns with one goods. */
  goods_commission: or(text, '预计返利'),
  count_commission: or(text, '累计佣金'),
  withdraw: or(text, '提现'),
  withdraw_detail: or(text, '提现明细'),
  my_down_line: or(text, '我的下线'),
  xinzengxiaxian: or(text, '新增下线'),
  commission_order: or(text, '推广订单'),
  commission_rank: or(text, '佣金排名'),
  commission_assessment: or(text, '业绩考核'),
  rank_open: flag,
  show_commission_level: flag,
  level_desc_s: or(flag, true),
  order_s: or(flag, true),
  child_s: or(flag, true),
  inviter_s: or(flag, true),
}
export interface CommissionSetting extends ReadFields<typeof commissionSetting> {}

/** What a distributor has earned, and through whom. */
export const commissionData = {
  agent_info: record({
    avatar: text,
    nickname: text,
    level_name: text,
    /** The one who invited this distributor. */
    agent_name: text,
  }),
  commission_price: record({ can_withdraw: amount }),
  total: record({
    commission_total: amount,
    commission_order: number,
    commission_child: number,
    /** 0 or -1 for a place beyond the list. */
    commission_rank: number,
    integral_total: number,
    integral_rank: number,
    inviter_total: number,
    wait_settlement_commission: amount,
    today_withdraw_total: amount,
    today_commission_order: number,
    today_child: number,
  }),
  wait_performance_award: number,
}
export interface CommissionData extends ReadFields<typeof commissionData> {}

export const commissionAgreement = record({ agreement_title: text, agreement_content: text })
