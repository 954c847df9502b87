/*
 * Keeps the cart of one quick purchase. A changed number is written into the loaded answer first
 * and sent afterwards, so counts and price move before the server replies. Guests have no lines;
 * the cart is loaded for members when the page shows and when the login changes.
 */
import type { CartLine } from '@/api/records/cartLine'
import type { Goods } from '@/api/records/goods'
import { computed, reactive, watch } from 'vue'
import { goodApi } from '@/api/goodApi'
import { chosenStore } from '@/api/http/headers'
import { ok } from '@/api/http/operation'
import { useKeptList } from '@/composables/useKeptList'
import { quickAdd } from '@/flows/purchase/quickAdd'
import { linesOf } from '@/rules/cart/cartLines'
import { changeOfTotal } from '@/rules/cart/cartTotal'
import { quickAddRules } from '@/rules/purchase/quickAddRules'
import { onPageShow } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { useBadgeStore } from '@/store/badges'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'
import { totalWithin } from './totalWithin'

/** A quick purchase has a cart of its own. What the buyer changes shows at once. */
export function useQuickCart(quick_id: string, countsInBadge: () => boolean | undefined) {
  const login = useLoginStore()
  const setting = useSettingStore()
  const { source, send, settled } = useKeptList(() => goodApi.cartList({ quick_id }))
  const load = () => login.isLogin && source.load()
  onPageShow(load)
  watch(() => login.isLogin, load)

  /** As the server tells it; nothing for guests. */
  const told = computed(() => login.isLogin ? source.answer : undefined)
  // A line that was written down to zero is still in the answer, but drops out here.
  const lines = computed(() => linesOf(...told.value?.list ?? []).filter(({ total }) => total > 0))
  /** Orders are made in one store of a chain. */
  const isElsewhere = (line: CartLine) => setting.is_chain_shop && line.sub_shop_id !== chosenStore()

  function write(line: CartLine, total: number) {
    const cart = told.value!
    // The difference must be taken before line.total is overwritten. From 2 to 5 at a price of 10,
    // selected_num grows by 3 and total_price by 30; a decrease gives negative numbers.
    const more = total - line.total
    line.total = total
    cart.quick_goods[line.goods_id] = { total: (cart.quick_goods[line.goods_id]?.total ?? 0) + more }
    cart.selected_num += more
    cart.total_price += more * Number(line.price)
  }

  /** True when the server has done it. */
  async function tell(change: () => ReturnType<typeof goodApi.changeCartNum>) {
    const isDone = ok(await send(change))
    if (isDone && countsInBadge()) void useBadgeStore().getCartNum(true)
    return isDone
  }

  async function change(line: CartLine, wanted: number, category_id = '') {
    // A wanted 9 where 5 is the most becomes 5, with a toast. If the line holds 5 already, nothing
    // is sent and the result is false.
    const { total, message } = totalWithin(wanted, line)
    if (message) toast(message)
    // `before` is read ahead of write, which changes the line in place, because the request needs
    // the old and the new total.
    const { goods_id, option_id, total: before } = line
    if (total === before) return false
    write(line, total)
    return tell(() => goodApi.changeCartNum({ goods_id, option_id, quick_id, category_id, ...changeOfTotal(before, total) }))
  }

  /** Puts one more of a goods into the cart, or changes their number to the wanted one. */
  async function take({ id, has_option }: Goods, category_id: string, wanted?: number) {
    // Goods with options, and goods whose line belongs to another store, match no line here and go
    // through quickAdd, after which the cart is loaded again if it succeeded.
    const line = has_option ? undefined : lines.value.find(line => line.goods_id === id && !isElsewhere(line))
    if (!line) return await quickAdd(id, quickAddRules.cart, { cart: { quick_id, category_id } }) && source.load()
    // This comparison has to come before change, which overwrites line.total.
    const isMore = wanted === undefined || wanted > line.total
    if (await change(line, wanted ?? line.total + 1, category_id) && isMore) toast('成功添加购物车', { duration: 500 })
  }

  // Nothing is written locally here, so the lines stay until the source holds another answer.
  const clear = () => tell(() => goodApi.delCart({ clear_all: 1, quick_id }))

  // reactive unwraps the computed values, so users read `lines` and `told` without .value.
  return reactive({ told, lines, isElsewhere, load, change, take, clear, settled })
}
export type QuickCart = ReturnType<typeof useQuickCart>
