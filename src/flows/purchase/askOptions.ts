import type { OptionsInfo } from '@/api/records/goodsDetail'
import type { Sale } from '@/rules/purchase/sale'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { dealOf, isOrigin } from '@/rules/purchase/sale'

/** The server knows these by themselves. */
const unnamed = ['presell', 'seckill', 'groups']

/** The options of a goods with their prices on these terms; null when the server doesn't tell. */
export async function askOptions(sale: Omit<Sale, 'options'>): Promise<OptionsInfo | null> {
  const { detail: { data: { goods } }, team, full_exchange_id } = sale
  if (!goods.has_option) return { spec: [], options: {} }
  const deal = dealOf(sale)
  const answer = await goodApi.getGoodOptions({
    goods_id: goods.id,
    type: goods.type === 3 ? 3 : undefined,
    is_original_buy: isOrigin(sale) ? 1 : undefined,
    activity_type: deal && !unnamed.includes(deal) ? deal : undefined,
    team_id: team?.team_id,
    full_exchange_id,
  })
  return ok(answer) ? answer : null
}
