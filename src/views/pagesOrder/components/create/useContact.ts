import type { useOrderCreateStore } from '@/store/orderCreate'
import { ref, watch } from 'vue'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'

/** Fills in who usually picks up the buyer's orders, when this one is picked up too. True once there is anybody to choose from. */
export function useContact(order: ReturnType<typeof useOrderCreateStore>) {
  const isContact = ref(false)
  watch(() => order.dispatch_type === '20', async isPickedUp => {
    if (!isPickedUp) return
    const { buyer_name } = order.choices
    const answer = await orderApi.getContact({ page: 1 })
    if (!ok(answer)) return
    isContact.value = answer.total > 0
    const [first] = answer.list
    // The buyer can have typed meanwhile.
    if (first?.is_default && order.choices.buyer_name === buyer_name) order.choose({ buyer_name: first.name, buyer_mobile: first.mobile })
  }, { immediate: true })
  return isContact
}
