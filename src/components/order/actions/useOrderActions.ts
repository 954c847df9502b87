import type { OrderHost } from './orderActions'
import type { PlacedOrder } from '@/api/records/placedOrder'
import type { OrderAction, OrderSetting } from '@/rules/order/orderButtons'
import { computed } from 'vue'
import { usePopupQueue } from '@/composables/usePopupQueue'
import { useSettingStore } from '@/store/setting'
import { orderActions } from './orderActions'

/** For a page that shows orders with their buttons: `run` does what a tap asks for, `shown` is the pop-up to draw. */
export function useOrderActions(host: Omit<OrderHost, 'call'>, takesComments: () => boolean) {
  const { shown, call } = usePopupQueue()
  const store = useSettingStore()
  const setting = computed((): OrderSetting => {
    const { is_merchant, verifySetting, systemSetting: { groups_fission: { miandan } } } = store
    return { is_merchant, verifySetting, miandan, takesComments: takesComments() }
  })
  return {
    shown,
    /** For the tables of buttons. */
    setting,
    run: (name: OrderAction, order: PlacedOrder) => orderActions[name](order, { ...host, call }),
  }
}
