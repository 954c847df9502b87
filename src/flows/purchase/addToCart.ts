/*
 * Puts the chosen lines into the cart or the wholesale list, tells the buyer how that went and
 * answers whether it worked. The type of the goods picks the request, the words of the toast and
 * the badge to refresh. Both requests carry the form as orderedForm shapes it.
 */
import type { CompletePurchase, Selection } from './purchase'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { WHOLESALE } from '@/rules/goods/cartTap'
import { toast } from '@/runtime/toast'
import { useBadgeStore } from '@/store/badges'
import { orderedForm } from './orderedForm'

function addWholesale(purchase: CompletePurchase, selection: Selection) {
  return goodApi.wholesaleCartNum({
    goods_id: purchase.detail.data.goods.id,
    mode: 1,
    change_data: JSON.stringify(selection.lines),
    form_data: orderedForm(purchase, selection),
  })
}

/**
 * Takes the first line alone, spread into the request as option_id and total. A cart.line of '7'
 * adds is_reelect 1 and id '7', so that this line gets another option.
 */
function addOne(purchase: CompletePurchase, selection: Selection) {
  const { detail: { data: { goods } }, cart, full_exchange_id } = purchase
  return goodApi.changeCartNum({
    goods_id: goods.id,
    ...selection.lines[0],
    mode: 1,
    is_activity_goods: Number(goods.is_activity_goods),
    quick_id: cart?.quick_id || undefined,
    category_id: cart?.category_id || undefined,
    ...(full_exchange_id && { full_exchange_id, is_exchange_goods: 1 }),
    ...(cart?.line && { is_reelect: 1, id: cart.line }),
    form_data: orderedForm(purchase, selection),
  })
}

/** Puts what was chosen into the cart, wholesale goods into the wholesale list. */
export async function addToCart(purchase: CompletePurchase, selection: Selection) {
  const isWholesale = purchase.detail.data.goods.type === WHOLESALE
  const place = isWholesale ? '进货单' : '购物车'
  const answer = await (isWholesale ? addWholesale : addOne)(purchase, selection)
  // The server's own words have been shown.
  if (!ok(answer)) {
    if (!answer.message) toast(`加入${place}失败`)
    return false
  }
  toast(`成功添加${place}`)
  const badges = useBadgeStore()
  // Not awaited, so the buyer needn't wait for the new count.
  void (isWholesale ? badges.getWholesaleNum(true) : badges.getCartNum(true))
  return true
}
