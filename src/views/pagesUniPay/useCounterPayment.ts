/*
 * Submits the counter order, pays what is due on it, and navigates by how the payment ended. The
 * submit answer gives the order ids and the price; pay() returns an ending, which picks the next
 * step from `ways`. An answer that isn't ok ends the run before anything is paid, and an ending
 * without an entry in `ways` leads nowhere. The whole run is wrapped in oneAtATime, since a second
 * submit meanwhile would place the order again.
 */
import type { useCounterOrder } from './useCounterOrder'
import type { PayCode } from '@/api/records/payCode'
import type { Ending } from '@/flows/pay/pay'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { uniPayApi } from '@/api/uniPayApi'
import { oneAtATime } from '@/common/timing'
import { pay } from '@/flows/pay/pay'
import { HOME } from '@/router/home'
import { auto, replace } from '@/router/navigate'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'

const quiet = { errorToast: false }

/** Pays at the counter by the chosen method, and leads on to where that has ended. */
export function useCounterPayment(request: ReturnType<typeof useCounterOrder>['request'], terms: () => PayCode, beginAnew: () => void) {
  const login = useLoginStore()
  const setting = useSettingStore()

  function afterPaying(ids: string[]) {
    const { pay_success_skip, pay_success_skip_path } = terms().paySettings
    toast('支付成功')
    // A guest goes home before the shop's own success path is considered.
    if (!login.isLogin) return replace(HOME)
    // The shop's path counts only if the switch is on and the path isn't empty. Otherwise ids
    // ['7', '8'] open the success page with id '7,8'.
    return replace((pay_success_skip && pay_success_skip_path) || { path: '/pagesOrder/paySuccess', query: { id: ids.join() } })
  }

  const ways: Partial<Record<Ending, (ids: string[]) => unknown>> = {
    paid: afterPaying,
    // A member is led to the order; a guest starts over with beginAnew.
    settled: ids => login.isLogin ? auto({ path: '/pagesOrder/detail', query: { order_id: ids.join() } }) : beginAnew(),
  }

  return oneAtATime(async (method?: string) => {
    const answer = await withLoading(uniPayApi.submit(request()))
    if (!ok(answer)) return
    const { id, pay_price } = answer
    const order_id = id.join()
    // The price is compared as a number: '0.00' becomes 0, so pay() is skipped and the order
    // counts as paid, while '12.50' goes through pay().
    const ending = Number(pay_price)
      ? await pay({
          methods: method ? [method] : [],
          // For a merchant setting the ids go out as a list, otherwise joined by commas; the check
          // below uses the joined form in both cases.
          pay: pay_type => uniPayApi.pay({ order_id: setting.is_merchant ? id : order_id, pay_type }, quiet),
          check: pay_type => orderApi.orderPayResult({ order_id, pay_type }, quiet),
          checksAll: true,
        })
      : 'paid'
    await ways[ending]?.(id)
  })
}
