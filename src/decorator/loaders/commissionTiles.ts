/*
 * Builds the tiles of the commission centre from the distributor's figures, the shop's words and
 * switches, and the plugins it has. The whole list is written out in display order, with a `when`
 * on the tiles that depend on something; one last step drops those that are off and completes the
 * picture names.
 */
import type { CommissionData, CommissionSetting } from '@/api/records/commission'
import { isOn } from '@/common/value'
import { hasOpenCommissionIntegral } from '@/store/creditCommission'
import { useSettingStore } from '@/store/setting'

export interface BlockgroupTile {
  /** 1 stands in the grid and tells a figure, 2 is a wide card, 3 only leads on. */
  type: 1 | 2 | 3
  /**
   * A bare name while the list is put together; what `commissionTiles` returns holds a path such
   * as commissionCenter/friend.png.
   */
  iconclass: string
  text: string
  linkurl: string
  tiptext?: string
  tipnum?: string | number
  /** False leaves it out. */
  when?: boolean
}

/**
 * A rank of 0, a missing one or one that is no number reads as not ranked; "3" comes back
 * unchanged.
 */
const place = (rank?: string | number) => Number(rank) > 0 ? rank : '未上榜'

/** What the commission centre leads to. */
export function commissionTiles({ total, wait_performance_award }: Partial<CommissionData>, setting: CommissionSetting, hasRanking: boolean) {
  // `hasRanking` concerns the commission ranking alone; the one for credits needs `rank_open` and
  // payment in credits.
  const { hasPlugin, systemSetting: { credit_text } } = useSettingStore()
  const credit = credit_text || '积分'
  const paidInCredits = hasOpenCommissionIntegral()
  const ranked = isOn(setting.rank_open)
  const rankPicture = paidInCredits ? 'yongjin' : 'one-yongjin'

  // The shop's own words come first, and an empty one gives way to the default. `child_s` and
  // `order_s` count as on when missing. Figures with a unit are put together here, so a missing
  // count still reads 0人 or 0笔.
  const tiles: BlockgroupTile[] = [
    { type: 1, iconclass: 'commission-balance', text: setting.agent_commission || '推广佣金', linkurl: '/pagesCommission/statistics', tiptext: setting.count_commission || '累计佣金', tipnum: total?.commission_total || '0.00' },
    { type: 1, iconclass: 'jifenjiangli', text: setting.agent_integral || `推广返${credit}`, linkurl: '/pagesCommission/statistics?integral=1', tiptext: `累计${credit}`, tipnum: total?.integral_total || 0, when: paidInCredits },
    { type: 1, iconclass: 'down-line', text: setting.my_down_line || '我的下线', linkurl: '/pagesCommission/downLine', tiptext: '当前', tipnum: `${total?.commission_child || 0}人`, when: isOn(setting.child_s ?? 1) },
    { type: 1, iconclass: 'fenxiaodingdan', text: setting.commission_order || '推广订单', linkurl: '/pagesCommission/order/list', tiptext: '累计', tipnum: `${total?.commission_order || 0}笔`, when: isOn(setting.order_s ?? 1) },
    { type: 3, iconclass: 'jifenjiangli', text: setting.withdraw_detail || '提现明细', linkurl: '/pagesCommission/withdraw/list' },
    { type: 3, iconclass: 'friend', text: '邀请好友', linkurl: '/pagesCommission/index/PosterIndex' },
    { type: 2, iconclass: `commissionFission-${rankPicture}`, text: setting.commission_rank || '佣金排名', linkurl: '/pagesCommission/ranking', tiptext: '当前排名：', tipnum: place(total?.commission_rank), when: ranked && hasRanking },
    { type: 2, iconclass: 'commissionFission-jpoints', text: setting.integral_rank || `${credit}排名`, linkurl: '/pagesCommission/ranking?integral=1', tiptext: '当前排名：', tipnum: place(total?.integral_rank), when: ranked && paidInCredits },
    { type: 1, iconclass: 'dabiaojiangli', text: '达标奖励', linkurl: '/pagesPerformanceAward/activity', tiptext: '待发奖励', tipnum: wait_performance_award || 0, when: hasPlugin('performanceAward') },
    { type: 1, iconclass: 'yejikaohe', text: setting.commission_assessment || '业绩考核', linkurl: '/pagesLadder/ladder/index', tiptext: '您正在参与考核', when: hasPlugin('commissionAssessment') },
  ]
  // A tile without `when` stays, as the default is true. Filtering keeps the order, so a new tile
  // belongs in the list where it should show.
  return tiles.filter(({ when = true }) => when).map(tile => ({ ...tile, iconclass: `commissionCenter/${tile.iconclass}.png` }))
}
