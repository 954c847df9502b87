import type { Purchase } from './purchase'
import type { QuickAddRules } from '@/rules/purchase/quickAddRules'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { oneAtATime } from '@/common/timing'
import { auto } from '@/router/navigate'
import { quickWay } from '@/rules/purchase/quickAddRules'
import { withLoading } from '@/runtime/loading'
import { topPage } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { useSettingStore } from '@/store/setting'
import { requireMember } from '../login/requireMember'
import { openPurchase } from './openPurchase'

type Along = Pick<Purchase, 'cart' | 'full_exchange_id' | 'packagePriceOptions' | 'room_id'>

/** The goods as its own page has it; nothing when it can't be bought from a list, and the buyer has been told or led on. */
const ask = oneAtATime(async (goodsId: string, rules: QuickAddRules, { full_exchange_id, cart }: Along): Promise<Purchase | undefined> => {
  if (!requireMember()) return
  const page = topPage()
  const detail = await withLoading(goodApi.goodDetail({ id: goodsId, full_exchange_id }))
  if (!ok(detail)) {
    if (!detail.message) toast('请求错误')
    return
  }
  // The buyer may have gone on meanwhile.
  if (topPage() !== page) return
  const way = quickWay(detail, rules, useSettingStore().systemSetting.trade.buy_pop)
  if (way !== 'page') return { detail, mode: way === 'cart' ? 'add' : rules.sheet }
  // What is bought there goes into the same cart.
  await auto({ path: '/pagesGoods/detail/index', query: { goods_id: goodsId, ...(cart?.quick_id && { quick_id: cart.quick_id }) } })
})

/** The cart button of a goods in a list. True when the buyer has put something into the cart, or has ordered it. */
export async function quickAdd(goodsId: string, rules: QuickAddRules, along: Along = {}) {
  const purchase = await ask(goodsId, rules, along)
  const choice = purchase && await openPurchase({ ...purchase, ...along })
  return Boolean(choice?.done)
}
