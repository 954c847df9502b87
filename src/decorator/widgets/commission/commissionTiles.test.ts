/*
 * Checks which tiles the commission centre shows, in which order, and how a ranking tile words the
 * distributor's place. Settings and figures pass through the record readers first, so a case names
 * only the fields that matter to it and the readers' defaults fill the rest.
 */
import type { SentFields } from '@/common/read'
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, it } from 'vitest'
import { commissionData, commissionSetting } from '@/api/records/commission'
import { record } from '@/common/read'
import { useSettingStore } from '@/store/setting'
import { commissionTiles } from './commissionTiles'

// A fresh store for each case, so that credits and plugins patched by one don't leak into the
// next.
beforeEach(() => setActivePinia(createPinia()))

const dataOf = record(commissionData)
const settingOf = record(commissionSetting)

// In the fourth case `hasRanking` is false, which drops 佣金排名, while 积分排名 stays because credits are
// paid.
it.each<[string, SentFields<typeof commissionSetting>, { credits?: boolean, hasRanking?: boolean, plugins?: object }, string]>([
  ['a plain programme', {}, {}, '推广佣金 我的下线 推广订单 提现明细 邀请好友'],
  ['the shop\'s words, without orders and people', { agent_commission: '奖金', order_s: '0', child_s: 0 }, {}, '奖金 提现明细 邀请好友'],
  ['one ranking where credits were never paid', { rank_open: '1' }, {}, '推广佣金 我的下线 推广订单 提现明细 邀请好友 佣金排名'],
  ['the ranking of credits alone while the other is closed', { rank_open: 1 }, { credits: true, hasRanking: false }, '推广佣金 推广返积分 我的下线 推广订单 提现明细 邀请好友 积分排名'],
  ['rewards and the assessment', {}, { plugins: { performanceAward: true, commissionAssessment: true } }, '推广佣金 我的下线 推广订单 提现明细 邀请好友 达标奖励 业绩考核'],
])('shows %s', (_, setting, { credits = false, hasRanking = true, plugins = {} }, shown) => {
  useSettingStore().$patch({ systemSetting: { commission: { is_history_open_integral: credits } }, pluginsPerms: plugins })
  expect(commissionTiles(dataOf({}), settingOf(setting), hasRanking).map(({ text }) => text).join(' ')).toBe(shown)
})

it.each([[8, 8], ['-1', '未上榜'], [0, '未上榜'], ['', '未上榜']])('a rank of "%s" reads %s', (commission_rank, shown) => {
  // Looks the tile up by its title; were it missing, `tipnum` would be undefined and the case
  // would fail.
  expect(commissionTiles(dataOf({ total: { commission_rank } }), settingOf({ rank_open: 1 }), true).find(({ text }) => text === '佣金排名')?.tipnum).toBe(shown)
})
