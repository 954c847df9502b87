import type { InjectionKey } from 'vue'
import type { TradeIn } from '@/api/records/cartActivity'
import type { CartLine } from '@/api/records/cartLine'
import { computed, inject, provide, reactive, watch } from 'vue'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { useKeptList } from '@/composables/useKeptList'
import { quickAdd } from '@/flows/purchase/quickAdd'
import { cartBounds, changeOfTotal, nearestTotal } from '@/rules/cart/cartTotal'
import { quickAddRules } from '@/rules/purchase/quickAddRules'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { useBadgeStore } from '@/store/badges'
import { useTicks } from './useTicks'

/** The buyer's cart, and what can be done with it. */
function openCart() {
  const kept = useKeptList(() => goodApi.cartList())
  const { source, send, settled } = kept
  watch(() => source.answer, () => useBadgeStore().getCartNum(true))

  const shops = computed(() => source.answer?.list ?? [])

  return reactive({
    source,
    settled,
    shops,
    ...useTicks(kept),

    changeTotal(line: CartLine, wanted: number, isTyped: boolean) {
      const { goods_id, option_id, total: before } = line
      const bounds = cartBounds(line)
      // When the stock has shrunk, one less can still be too many.
      const { total, message } = nearestTotal(wanted, bounds, isTyped || before > bounds.most)
      toast(message)
      if (total === before) return
      line.total = total
      void send(() => goodApi.changeCartNum({ goods_id, option_id, ...changeOfTotal(before, total) }))
    },

    /** True when they are gone; with `favorite` the buyer finds them among the favourites. */
    async remove(lines: CartLine[], favorite = false) {
      const ids = lines.map(({ id }) => id)
      const isLeft = ({ id }: CartLine) => !ids.includes(id)
      for (const group of shops.value.flatMap(({ groups }) => groups)) Object.assign(group, { lines: group.lines.filter(isLeft), tradeIns: group.tradeIns.filter(isLeft) })
      return ok(await send(() => goodApi.delCart({ clear_all: 0, id: ids.join(), favorite: Number(favorite) })))
    },
    async removeLose(lines: CartLine[]) {
      await withLoading(send(() => goodApi.removeLose({ id: lines.map(({ id }) => id) })))
    },

    /** Lets the buyer choose another option in place of one that is gone. A trade-in stays one. */
    async reelect({ goods_id, id }: CartLine, full_exchange_id?: string) {
      if (await quickAdd(goods_id, quickAddRules.reelect, { cart: { line: id }, full_exchange_id })) await source.load()
    },

    async takeTradeIn({ id, activity_id }: TradeIn) {
      if (await quickAdd(id, quickAddRules.cart, { full_exchange_id: activity_id })) await source.load()
    },
    async returnTradeIn({ id, option_id, activity_id }: TradeIn) {
      await withLoading(send(() => goodApi.changeCartNum({ goods_id: id, option_id, mode: 0, total: 1, full_exchange_id: activity_id, is_exchange_goods: 1 })))
    },
  })
}

export type Cart = ReturnType<typeof openCart>
const key: InjectionKey<Cart> = Symbol('cart')

/** For the cart page itself. */
export function provideCart() {
  const cart = openCart()
  provide(key, cart)
  return cart
}

/** For what stands on it. */
export function useCart() {
  const cart = inject(key)
  if (!cart) throw new Error('Only what stands on the cart page can ask for it')
  return cart
}
