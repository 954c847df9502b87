import type { ConfirmedOrder, OrderedGoods } from '@/api/records/checkout'
import { shallowReactive, watch } from 'vue'
import { useCheckout } from '@/components/checkout/checkout'
import { boundsOf } from '@/rules/checkout/bounds'
import { changedLines } from '@/rules/checkout/changedLines'
import { toast } from '@/runtime/toast'
import { useOrderCreateStore } from '@/store/orderCreate'

/** How many of each goods are ordered. A new number shows at once, and its price when the mall has answered. */
export function useTotals(order: () => ConfirmedOrder, isWaiting: () => boolean) {
  const pending = useOrderCreateStore()
  const { again } = useCheckout()
  const wanted = shallowReactive(new Map<OrderedGoods, number>())
  // What was refused is forgotten too.
  watch(isWaiting, waiting => waiting || wanted.clear())

  const totalOf = (line: OrderedGoods) => wanted.get(line) ?? line.total

  function change(line: OrderedGoods, number: number, isTyped: boolean) {
    const { total, message } = boundsOf(order(), line).nearest(number, isTyped)
    toast(message)
    if (total === totalOf(line)) return
    wanted.set(line, total)
    pending.goods_info = changedLines(order().shops, totalOf)
    const tookTradeIn = order().full_exchange_data?.cart_select_exchange
    if (tookTradeIn && pending.goods_info.some(({ deleted_exchange_goods }) => deleted_exchange_goods)) pending.is_full_exchange = false
    void again()
  }
  return { totalOf, change }
}
