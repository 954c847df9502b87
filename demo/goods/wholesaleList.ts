/*
 * Prices the wholesale lines of a member and answers with the list, grouped as the kind of shop
 * needs it. wholesaleLinesFor comes first: it drops lines whose product is gone, so the other
 * functions can count on one. The handler then takes the totals from the selected lines and the
 * groups from all of them.
 */
import type { MemberCall } from '../server/call'
import type { PricedLine } from './cartPrices'
import { goodApi } from '@/api/goodApi'
import { whyTooFew } from '@/rules/purchase/wholesaleNumbers'
import { storeOf } from '../merchants/chainStores'
import { merchantOf } from '../merchants/merchants'
import { serveMember } from '../server/serve'
import { toldOf, wholesaleOf } from './cart'
import { isSelected } from './cartGroups'
import { sentLine } from './cartLines'
import { groupBy } from './cartList'
import { costOf, countOf, priced } from './cartPrices'
import { priceFor } from './wholesale'

/** What the member wants of wholesale goods. The more of a goods, the cheaper. */
export function wholesaleLinesFor({ member, shop, storeId }: MemberCall): PricedLine[] {
  const lines = priced(wholesaleOf(member), shop).filter(({ product }) => product)
  // These are copies: a selection changed here doesn't reach the lines that priced returned. The
  // count for the price step takes in all options of the goods in the same store, whether selected
  // or not.
  return lines.map(line => ({
    ...line,
    // Orders are made in one store.
    selected: line.selected && (shop.kind !== 'chain' || line.store === storeId),
    price: priceFor(line.product!, line.option, countOf(lines.filter(({ goods_id, store }) => goods_id === line.goods_id && store === line.store))).price,
  }))
}

/** The shop wants more of it, unless it goes with enough of the same goods. */
function isShort(line: PricedLine, all: PricedLine[]) {
  const goods = toldOf(line.product!)
  // The line itself counts even when it isn't selected. This compares by identity, so the line
  // must be an element of all and not a copy.
  const together = all.filter(other => other.goods_id === line.goods_id && (other.selected || other === line))
  // With a limit of 5, a line of 5 is never short; for a line of 3, whyTooFew decides, and an
  // empty answer means that it may go.
  return line.total < goods.wholesale_number_limit && whyTooFew(goods, together.map(({ total }) => total), costOf(together).toFixed(2)) !== ''
}

function goodsOf(all: PricedLine[]) {
  return groupBy(all, 'goods_id').map(({ lines }) => {
    const { stock, options } = lines[0]!.product!
    const { goods_unit, wholesale_number_limit, wholesale_one_lot, wholesale_mix, wholesale_mix_number } = toldOf(lines[0]!.product!)
    const units = lines.map(line => ({ ...sentLine(line), number_limit_error: Number(isShort(line, all)) }))
    // The first line stands for the goods. Where there are options, each line is listed among them
    // with its id as cart_id.
    return {
      ...units[0]!,
      stock: String(stock),
      has_option: Number(options.length > 0),
      options: options.length ? units.map(({ id, ...unit }) => ({ ...unit, cart_id: id })) : [],
      goods_unit: goods_unit || '件',
      wholesale_number_limit: String(wholesale_number_limit),
      wholesale_one_lot,
      wholesale_mix,
      wholesale_mix_status: wholesale_mix ? '0' : 1,
      wholesale_mix_number,
    }
  })
}

/**
 * The shape differs by shop: merchants have the goods right in goods_list, chain stores have them
 * one level deeper, and other shops get the goods without groups.
 */
function listOf(lines: PricedLine[], { shop }: MemberCall) {
  if (shop.kind === 'merchants') return groupBy(lines, 'store').map(({ lines }) => ({ ...merchantOf(lines[0]!.goods_id), goods_list: goodsOf(lines) }))
  if (shop.kind === 'chain') return groupBy(lines, 'store').map(({ value, lines }) => ({ ...storeOf(value), goods_list: [{ goods: goodsOf(lines) }] }))
  return goodsOf(lines)
}

serveMember(goodApi.wholeList, (_, call) => {
  const lines = wholesaleLinesFor(call)
  const selected = lines.filter(isSelected)
  // An empty cart needs the check of its length, or 0 of 0 would pass for all selected.
  return {
    list: listOf(lines, call),
    selected_num: countOf(selected),
    selected_goods: String(selected.length),
    all_selected: Number(lines.length > 0 && selected.length === lines.length),
    total_price: Number(costOf(selected).toFixed(2)),
    number_limit_error: Number(selected.some(line => isShort(line, lines))),
  }
})
