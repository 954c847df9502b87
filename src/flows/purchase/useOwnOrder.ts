import { nextTick, onUnmounted, toRaw } from 'vue'
import { onPageHide, onPageShow } from '@/runtime/pages'
import { useLoginStore } from '@/store/login'
import { useOrderCreateStore } from '@/store/orderCreate'

/**
 * The pending order of a page that helps to place it. On the pages above, the buyer can place it or begin another one;
 * who comes back goes on with this. With `ends`, it ends with the page.
 */
export function useOwnOrder(ends = false) {
  const order = useOrderCreateStore()
  const member = useLoginStore().userInfo.id
  let own = { ...toRaw(order.$state) }
  const isOwn = () => toRaw(order.choices) === toRaw(own.choices)

  onPageHide(() => {
    if (isOwn()) own = { ...toRaw(order.$state) }
  })
  onPageShow(async () => {
    // By then the pages above are gone.
    await nextTick()
    if (!isOwn() && useLoginStore().userInfo.id === member) order.$patch(state => void Object.assign(state, own))
  })
  onUnmounted(() => ends && isOwn() && order.$reset())
  return order
}
