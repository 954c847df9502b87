/*
 * Changes the selection of wholesale lines, removes lines and checks them before an order. What to
 * do is judged by the priced lines, but those are copies, so changes go to the lines of
 * wholesaleOf, matched by id.
 */
import { goodApi } from '@/api/goodApi'
import { orderApi } from '@/api/orderApi'
import { listOf } from '../server/params'
import { refuse, serveMember } from '../server/serve'
import { wholesaleOf } from './cart'
import { isSelected } from './cartGroups'
import { canBeOrdered } from './cartList'
import { favouritesOf } from './favourites'
import { checkSelected } from './settleCheck'
import { wholesaleLinesFor } from './wholesaleList'

/** Turns the selection over: what isn't all selected becomes so. Without ids everything is meant. */
serveMember(goodApi.selectWhole, (params, call) => {
  const ids = listOf(params, 'id')
  // Lines that can't be ordered are left out, so they don't keep the rest from counting as all
  // selected.
  const meant = wholesaleLinesFor(call).filter(line => (ids.length ? ids.includes(line.id) : params.select_all === '1') && canBeOrdered(line, call))
  if (!meant.length) return refuse('商品信息变更')
  // Two selected lines of three make all three selected; three of three clear them.
  const selects = !meant.every(isSelected)
  for (const line of wholesaleOf(call.member)) {
    if (meant.some(({ id }) => id === line.id)) line.selected = selects
  }
  return {}
})

serveMember(goodApi.delWhole, (params, { member }) => {
  const ids = listOf(params, 'id')
  const lines = wholesaleOf(member)
  const removed = lines.filter(({ id }) => params.clear_all === '1' || ids.includes(id))
  // Empties and refills the same array, so whoever holds it sees the change. The filter runs
  // before the splice.
  lines.splice(0, Infinity, ...lines.filter(line => !removed.includes(line)))
  if (params.favorite === '1') removed.forEach(({ goods_id }) => favouritesOf(member).add(goods_id))
  return removed.length ? {} : refuse('商品不存在')
})

serveMember(orderApi.preOrderWhole, (params, call) => checkSelected(wholesaleOf(call.member), wholesaleLinesFor(call), params, call))
