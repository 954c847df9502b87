/*
 * Builds the tiles of the commission centre from the distributor's figures, the shop's words and
 * switches, and the settings store. Every candidate is written out in display order, the
 * conditional ones marked with `when`; one last step filters them and completes the picture paths.
 * The store has to hold the shop's settings and plugin rights before the call, because the result
 * is a plain list that doesn't follow later changes by itself.
 */
import type { CommissionData, CommissionSetting } from '@/api/records/commission'
import { useSettingStore } from '@/store/setting'

export interface BlockgroupTile {
  /** 1 stands in the grid and tells a figure, 2 is a wide card, 3 only leads on. */
  type: number
  /**
   * A bare name in the list below; the returned tiles carry the path, so "friend" becomes
   * "commissionCenter/friend.png".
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
 * Places count from 1; a rank of 0 or below reads as not ranked.
 */
const place = (rank: number) => rank > 0 ? rank : '未上榜'

/** What the commission centre leads to. */
export function commissionTiles({ total, wait_performance_award }: CommissionData, setting: CommissionSetting, hasRanking: boolean) {
  const { hasPlugin, systemSetting: { credit_text: credit } } = useSettingStore()
  const paidInCredits = useSettingStore().hasOpenCommissionIntegral
  // Where credits are paid, a second ranking can stand beside this one, and the picture changes
  // with that.
  const rankPicture = paidInCredits ? 'yongjin' : 'one-yongjin'

  // `hasRanking` closes the commission ranking only; the one of credits depends on `rank_open` and
  // on credits being paid.
  const tiles: BlockgroupTile[] = [
    { type: 1, iconclass: 'commission-balance', text: setting.agent_commission, linkurl: '/pagesCommission/statistics', tiptext: setting.count_commission, tipnum: total.commission_total },
    { type: 1, iconclass: 'jifenjiangli', text: setting.agent_integral || `推广返${credit}`, linkurl: '/pagesCommission/statistics?integral=1', tiptext: `累计${credit}`, tipnum: total.integral_total, when: paidInCredits },
    { type: 1, iconclass: 'down-line', text: setting.my_down_line, linkurl: '/pagesCommission/downLine', tiptext: '当前', tipnum: `${total.commission_child}人`, when: setting.child_s },
    { type: 1, iconclass: 'fenxiaodingdan', text: setting.commission_order, linkurl: '/pagesCommission/order/list', tiptext: '累计', tipnum: `${total.commission_order}笔`, when: setting.order_s },
    { type: 3, iconclass: 'jifenjiangli', text: setting.withdraw_detail, linkurl: '/pagesCommission/withdraw/list' },
    { type: 3, iconclass: 'friend', text: '邀请好友', linkurl: '/pagesCommission/index/PosterIndex' },
    { type: 2, iconclass: `commissionFission-${rankPicture}`, text: setting.commission_rank, linkurl: '/pagesCommission/ranking', tiptext: '当前排名：', tipnum: place(total.commission_rank), when: setting.rank_open && hasRanking },
    { type: 2, iconclass: 'commissionFission-jpoints', text: setting.integral_rank || `${credit}排名`, linkurl: '/pagesCommission/ranking?integral=1', tiptext: '当前排名：', tipnum: place(total.integral_rank), when: setting.rank_open && paidInCredits },
    { type: 1, iconclass: 'dabiaojiangli', text: '达标奖励', linkurl: '/pagesPerformanceAward/activity', tiptext: '待发奖励', tipnum: wait_performance_award, when: hasPlugin('performanceAward') },
    { type: 1, iconclass: 'yejikaohe', text: setting.commission_assessment, linkurl: '/pagesLadder/ladder/index', tiptext: '您正在参与考核', when: hasPlugin('commissionAssessment') },
  ]
  // The default keeps tiles without a condition, but it also applies where `when` is undefined, so
  // a condition must yield another falsy value to hide its tile.
  return tiles.filter(({ when = true }) => when).map(tile => ({ ...tile, iconclass: `commissionCenter/${tile.iconclass}.png` }))
}
