import type { Purchase } from './purchase'
import type { QuickAddRules } from '@/rules/purchase/quickAddRules'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { auto } from '@/router/navigate'
import { quickWay } from '@/rules/purchase/quickAddRules'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { useSettingStore } from '@/store/setting'
import { requireMember } from '../login/requireMember'
import { openPurchase } from './openPurchase'

type Along = Pick<Purchase, 'cart' | 'full_exchange_id' | 'packagePriceOptions' | 'room_id'>

/** The cart button of a goods in a list. True when the buyer has put something into the cart, or has ordered it. */
export async function quickAdd(goodsId: string, rules: QuickAddRules, along: Along = {}) {
  if (!requireMember()) return false
  const { full_exchange_id } = along
  const detail = await withLoading(goodApi.goodDetail({ id: goodsId, full_exchange_id }))
  if (!ok(detail)) {
    if (!detail.message) toast('请求错误')
    return false
  }
  const way = quickWay(detail, rules, useSettingStore().systemSetting.trade.buy_pop)
  if (way === 'page') {
    await auto({ path: '/pagesGoods/detail/index', query: { goods_id: goodsId } })
    return false
  }
  const choice = await openPurchase({ detail, mode: way === 'cart' ? 'add' : rules.sheet, ...along })
  return Boolean(choice?.done)
}
