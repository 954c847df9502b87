import type { Ref } from 'vue'
import type { ConfirmedOrder } from '@/api/records/checkout'
import type { Selection } from '@/flows/purchase/purchase'
import { shallowRef, watch } from 'vue'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { useSettingStore } from '@/store/setting'

const nothing: Pick<ConfirmedOrder, 'pay_price' | 'wholesale_next_index'> = { pay_price: '0.00', wholesale_next_index: -1 }

/** What the server takes for a choice of wholesale goods; `item` is the one of the first level that is in sight. */
export function useWholesalePrice(goods_id: string, lines: Ref<Selection['lines']>, item: Ref<string | undefined>) {
  const setting = useSettingStore()
  const order = shallowRef(nothing)
  let newest = Promise.resolve(nothing)

  async function ask() {
    if (!lines.value.length) return nothing
    const answer = await orderApi.confirmOrder({
      dispatch_type: 0,
      goods_info: lines.value.map(line => ({ goods_id, ...line })),
      select_coupon_id: '',
      is_cart: 0,
      pre_created: 1,
      select_spec_id: item.value,
      app_name: setting.is_chain_shop ? 'chainShop' : setting.is_merchant ? 'merchant' : undefined,
    })
    return ok(answer) ? answer.order : order.value
  }
  watch([lines, item], async () => {
    const asked = newest = ask().catch(() => order.value)
    const answer = await asked
    if (asked === newest) order.value = answer
  })
  /** `settled` waits for the price of what was chosen last. */
  return { order, settled: () => newest }
}
