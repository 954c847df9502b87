/*
 * Changes which cart lines are selected and removes lines from the cart. Reading goes through
 * linesFor, whose lines are copies, so changes are matched by id and written to the lines of
 * cartOf.
 */
import type { MemberCall } from '../server/call'
import { goodApi } from '@/api/goodApi'
import { listOf } from '../server/params'
import { refuse, serveMember } from '../server/serve'
import { cartOf, parcelOf } from './cart'
import { isSelected } from './cartGroups'
import { canBeOrdered, linesFor } from './cartList'
import { favouritesOf } from './favourites'

/** Turns the selection over: what isn't all selected becomes so. */
serveMember(goodApi.selectCart, (params, call) => {
  const lines = linesFor(call, params.quick_id)
  const ids = listOf(params, 'id')
  const meant = lines.filter(line => (params.select_all === '1' || ids.includes(line.id)) && canBeOrdered(line, call))
  // One unselected line among those meant is enough to select them all; only when all are selected
  // does the request clear them.
  const selects = !meant.every(isSelected)
  // Lines selected before must fit the new ones in one parcel. Clearing a selection can't cause a
  // clash, so it compares nothing.
  const together = selects ? [...lines.filter(isSelected), ...meant] : []
  if (!meant.length || new Set(together.map(line => parcelOf(line, call))).size > 1) return refuse('所选商品不能一起下单')
  for (const line of cartOf(call.member)) {
    if (meant.some(({ id }) => id === line.id)) line.selected = selects
  }
  return {}
})

function remove({ member }: MemberCall, isMeant: (line: { id: string, quick_id: string }) => boolean) {
  const lines = cartOf(member)
  const removed = lines.filter(isMeant)
  // Refilled in place, because other code reaches the same cart through cartOf.
  lines.splice(0, Infinity, ...lines.filter(line => !removed.includes(line)))
  return removed
}

serveMember(goodApi.delCart, (params, call) => {
  const { clear_all, quick_id = '', favorite } = params
  const ids = listOf(params, 'id')
  const removed = remove(call, line => clear_all === '1' ? line.quick_id === quick_id : ids.includes(line.id))
  if (favorite === '1') removed.forEach(({ goods_id }) => favouritesOf(call.member).add(goods_id))
  return removed.length ? {} : refuse('商品不存在')
})

serveMember(goodApi.removeLose, (params, call) => {
  const ids = listOf(params, 'id')
  remove(call, ({ id }) => ids.includes(id))
  return {}
})
