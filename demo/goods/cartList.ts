/*
 * Answers with the member's cart: its lines priced anew, grouped as the kind of mall needs, and
 * totalled. Requests go through linesFor, which picks the lines of one purchase and corrects their
 * selection before anything is summed. What can't be ordered stays listed but loses its selection
 * in the answer, not in the stored cart.
 */
import type { MemberCall } from '../server/call'
import type { PricedLine } from './cartPrices'
import { goodApi } from '@/api/goodApi'
import { storeOf } from '../merchants/chainStores'
import { merchantOf } from '../merchants/merchants'
import { serveMember } from '../server/serve'
import { cartOf } from './cart'
import { groupsOf, isSelected, missingForTradeIns, tradeInsFor } from './cartGroups'
import { sentLine } from './cartLines'
import { costOf, countOf, priced } from './cartPrices'
import { quickTotals } from './quickBuy'

const CROSS_BORDER = 13

/** Orders are made in one store, of what it has. */
export function canBeOrdered({ product, option, store }: PricedLine, { shop, storeId }: MemberCall) {
  // Goods with options need one that still exists. Only an explicit false in perm_buy forbids the
  // purchase; without the field it is allowed.
  if (!product || (product.options.length && !option) || product.row.perm_buy === false) return false
  return (option ?? product).stock > 0 && (shop.kind !== 'chain' || store === storeId)
}

/** A quick purchase has a cart of its own. */
export function linesFor(call: MemberCall, quick_id = '') {
  const kept = cartOf(call.member).filter(line => line.quick_id === quick_id)
  // The spread makes copies, so the member's own choice survives and counts again once the line
  // can be ordered.
  const lines = priced(kept, call.shop).map(line => ({ ...line, selected: line.selected && canBeOrdered(line, call) }))
  // Has to follow the step above: the sum counts selected lines, and goods that can't be ordered
  // mustn't help to reach the limit.
  const takesTradeIns = !missingForTradeIns(lines)
  return lines.map(line => ({ ...line, selected: line.selected && (takesTradeIns || !line.exchange_id) }))
}

export function groupBy(lines: PricedLine[], name: 'store' | 'goods_id') {
  // A Set keeps the order of first appearance, so groups follow the order of the cart.
  return Array.from(new Set(lines.map(line => line[name])), value => ({ value, lines: lines.filter(line => line[name] === value) }))
}

/** The server has a form of its own for each kind of mall, and sends a plain cart without groups as mere lines. */
function listOf(lines: PricedLine[], { shop }: MemberCall) {
  if (shop.kind === 'merchants') return groupBy(lines, 'store').map(({ lines }) => ({ ...merchantOf(lines[0]!.goods_id), goods_list: lines.map(sentLine) }))
  if (shop.kind === 'chain') return groupBy(lines, 'store').map(({ value, lines }) => ({ ...storeOf(value), goods_list: groupsOf(lines).groups }))
  const { groups } = groupsOf(lines)
  // Only the groups of an activity have a type. Without one the single remaining group is
  // flattened into its lines.
  return groups.some(group => 'type' in group) ? groups : lines.map(sentLine)
}

serveMember(goodApi.cartList, ({ quick_id }, call) => {
  const all = linesFor(call, quick_id)
  // Lines without a product go to lose_list alone and count in no total, which also makes the
  // product! below hold.
  const lines = all.filter(({ product }) => product)
  const selected = lines.filter(isSelected)
  // Taken off the cost of the selected lines: 200 selected with 30 saved gives a total_price of
  // 170.
  const { saving } = groupsOf(lines)
  const isAbroad = ({ product }: PricedLine) => product!.row.type === CROSS_BORDER
  return {
    list: listOf(lines, call),
    lose_list: all.filter(({ product }) => !product).map(sentLine),
    select_sub_shop_id: call.shop.kind === 'merchants' ? selected[0]?.store : '',
    has_cross_goods: lines.some(isAbroad),
    has_other_goods: lines.some(line => !isAbroad(line)),
    selected_num: countOf(selected),
    selected_goods: String(selected.length),
    all_selected: Number(lines.length > 0 && selected.length === lines.length),
    total_price: Number((costOf(selected) - saving).toFixed(2)),
    full_reduce_price: saving.toFixed(2),
    ...quick_id && quickTotals(lines, costOf(selected) - saving),
  }
})

serveMember(goodApi.getFullExchangeGoods, (_, call) => tradeInsFor(linesFor(call)))
