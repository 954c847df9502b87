/*
 * Leads the ticked lines of the cart to an order, with two possible stops. `create` hands the
 * lines to `settle`, which works with the callbacks given here: `before` may open the trade-in
 * offer, `beforeOrder` may open the prescription step, and both return whether they did. An order
 * held for a prescription rests in `prescription` until `prescribe` starts it.
 */
import type { Cart } from './useCart'
import type { CartLine } from '@/api/records/cartLine'
import type { SettledLine } from '@/api/records/settleCheck'
import type { Handoff } from '@/flows/purchase/startOrder'
import { computed, reactive, watch } from 'vue'
import { orderApi } from '@/api/orderApi'
import { startOrder } from '@/flows/purchase/startOrder'
import { useSettle } from '@/flows/settle/useSettle'
import { withLoading } from '@/runtime/loading'
import { useMedicineStore } from '@/store/medicine'
import { useSettingStore } from '@/store/setting'

const MEDICINE = 9

/** The way from the cart to the order page: trade-ins are offered first, and medicine needs a prescription. */
export function useCheckout(cart: Cart) {
  // With several such activities in the cart the last one counts; with none this is undefined.
  const exchange = computed(() => cart.shops.flatMap(({ groups }) => groups).map(({ activity }) => activity).findLast(activity => activity?.type === 'fullExchange'))

  /** Offered once, until the buyer has closed it. */
  const offer = reactive({ open: false, seen: false })
  // The watcher doesn't run for the initial `false`, so only a real closing marks the offer as
  // seen.
  watch(() => offer.open, open => offer.seen ||= !open)

  /** The order that waits for a prescription, and the goods that need it. */
  const prescription = reactive({ open: false, goods: [] as string[], order: {} as Handoff })
  const medicine = computed(() => cart.ticked.filter(({ goods_id }) => prescription.goods.includes(goods_id)))
  // Closes the step once the last medicine line is unticked; `&&=` can never open it.
  watch(medicine, lines => prescription.open &&= lines.length > 0)

  const { settle, split } = useSettle<CartLine | SettledLine>({
    check: (lines, along) => orderApi.preOrderCreate({ goods_id: lines.map(({ goods_id }) => goods_id), ...along }, { errorToast: false }),
    order: () => ({ query: { is_cart: '1' }, is_full_exchange: Boolean(exchange.value?.activity_data.cart_select_exchange) }),
    before() {
      const { is_meet, cart_select_exchange } = exchange.value?.activity_data ?? {}
      offer.open = !offer.seen && useSettingStore().hasPlugin('fullExchange') && Boolean(is_meet) && !cart_select_exchange
      return offer.open
    },
    beforeOrder(order, lines) {
      const goods = lines.filter(({ type }) => type === MEDICINE).map(({ goods_id }) => goods_id)
      Object.assign(prescription, { open: goods.length > 0, goods, order })
      return prescription.open
    },
    onRefused: cart.source.load,
  })

  async function create() {
    // Changes still on their way to the mall come first, and `ticked` is read only after them.
    await withLoading(cart.settled())
    if (cart.ticked.length) await settle(cart.ticked)
  }

  async function prescribe() {
    useMedicineStore().lines = medicine.value.map(({ goods_id, option_id, total }) => ({ goods_id, option_id, total }))
    prescription.open = false
    // `path` stands behind the spread so that it wins over a path in the held order.
    await startOrder({ ...prescription.order, path: '/pagesGoods/medicine/index' })
  }

  return reactive({ exchange, offer, prescription, medicine, split, settle, create, prescribe })
}
