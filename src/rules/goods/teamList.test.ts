/*
 * Checks the list of groups that can still be joined, with their sizes, missing buyers, clocks and
 * the rules above them. The activity goes through its reader and offerIn before teamList, so the
 * cases cover that whole path at a fixed moment.
 */
import type { ActivityKind, goodsActivity } from '@/api/records/activity'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { activities } from '@/api/records/activity'
import { goods } from '@/api/records/goods'
import { offerIn } from './offer'
import { teamList } from './teamList'

const shop = { groups_fission: { mian: '免', miandan: '零元', pintuanmiandan: '零元团' } }
/**
 * Half a second past ten, to test the rounding up: an end at 10:00:01 still shows 00:00:01, while
 * one at 10:00:00 is over.
 */
const now = new Date(2027, 0, 2, 10, 0, 0, 500).getTime()

/**
 * The third group has just ended, so it is missing where groups have a clock and present where
 * they have none.
 */
const team = [
  { id: 1, count: '2', success_num: 3, end_time: '2027-01-03 12:03:04', ladder: 1 },
  { id: 2, count: 1, success_num: '5', end_time: '2027-01-02 10:00:01', ladder: '2' },
  { id: 3, count: 1, success_num: 3, end_time: '2027-01-02 10:00:00' },
]
/**
 * Sizes are keyed by ladder, 1 for three people and 2 for five, matching the groups above.
 */
const sizes = { rules: { success_num: { 1: 3, 2: 5 } }, every_ladder_min_price: { 1: '6.00', 2: 5 } }

it.each<[what: string, kind: ActivityKind, activity: Sent<typeof goodsActivity>, rows: string[], rules: string]>([
  ['groups', 'groups', { team }, ['1  还差1人成团 1天02:03:04 去参团', '2  还差4人成团 0天00:00:01 去参团'], '支持开团邀请好友参团，人数不足自动退款'],
  ['groups with a price for each size', 'groups', { inner_type: 1, ...sizes, team }, ['1 3人团 还差1人成团 1天02:03:04 去参团 1', '2 5人团 还差4人成团 0天00:00:01 去参团 2'], '3人团¥6.00，5人团¥5\n先选择参团人数，支付开团邀请好友参团，人数不足将自动退款'],
  ['groups with a rebate', 'groupsRebate', { team: [team[0]!] }, ['1 3人团 还差1人成团 1天02:03:04 去参团'], '支持开团邀请好友参团，人数不足自动退款'],
  ['groups that can end free, which have no clock', 'groupsFission', { inner_type: '1', team: [team[2]!] }, ['3 3人团 还差2人零元  去零元'], ''],
  ['nobody', 'groups', { team: [] }, [], '支持开团邀请好友参团，人数不足自动退款'],
])('%s', (_, kind, activity, rows, rules) => {
  const list = teamList(offerIn(goods({}), activities({ [kind]: activity }), kind)!, shop, now)
  // An empty size leaves two blanks in a row, and trimEnd removes the blank of a missing ladder.
  const shown = list.teams.map(({ id, size, lacks, timeLeft, join, ladder = '' }) => [id, size, lacks, timeLeft, join, ladder].join(' ').trimEnd())
  expect(shown).toEqual(rows)
  expect(list.rules).toBe(rules)
})
