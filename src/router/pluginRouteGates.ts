/*
 * Decides whether a path may be opened by comparing it with a table of path parts and the plugins
 * each depends on. The one exported check accepts a bare path or a route target and asks the
 * setting store anew at each call. A path in which no part of the table occurs passes.
 */
import type { RouteTarget } from '@/common/route'
import { same } from '@/common/value'
import { useSettingStore } from '@/store/setting'

/** Pages of optional features: a part of their path, and the plugins that have to be on. */
const pluginRouteGates: [part: string, ...plugins: string[]][] = [
  ['/pagesCommissionTeam', 'commissionTeam', 'commission'],
  ['/pagesGiftCard', 'giftCard'],
  ['/pagesPick', 'pick'],
  ['/pagesVerifyCounting', 'verifyCounting', 'verify'],
  ['/pagesWhole', 'wholesale'],
  ['/pagesQuickBuy', 'quickBuy'],
  ['/pagesCustomer', 'telvo'],
  ['/pagesArticle', 'article'],
  ['/pagesMemberCard', 'memberCard'],
  ['/groupsFission', 'groupsFission'],
  ['/pagesPerformanceAward', 'performanceAward'],
  ['/pagesLadder', 'commissionAssessment', 'commission'],
  ['/pagesSignIn', 'creditSign'],
  ['/pagesCreditShop', 'creditShop'],
  ['/pagesCreditDraw', 'creditDraw'],
  ['/pagesDouyinCode', 'douyinCode'],
  ['/pagesInviterReward', 'inviterReward'],
  ['/pagesCommissionExplosive', 'commissionExplosive'],
  ['/packagePrice', 'packagePrice'],
  ['/pagesCorvane', 'corvane'],
]

/** True when the shop offers what the page is for. */
export function checkPluginRoute(route: string | RouteTarget) {
  const path = typeof route === 'string' ? route : route.path
  const setting = useSettingStore()
  // While the status is undefined this doesn't close the page, and the plugin row alone decides.
  const pickClosed = path.includes('/pagesPick') && setting.pick.status !== undefined && same(Number(setting.pick.status), 0)
  // Parts match anywhere in the path. One with '/pagesLadder' needs both commissionAssessment and
  // commission.
  return !pickClosed && pluginRouteGates.every(([part, ...plugins]) =>
    !path.includes(part) || plugins.every(plugin => setting.hasPlugin(plugin)))
}
