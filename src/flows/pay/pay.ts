import type { PayMethod } from './payMethods'
import type { Envelope } from '@/api/http/endpoint'
import type { Answer } from '@/api/http/operation'
import { ok } from '@/api/http/operation'
import { BALANCE_TOO_LOW_CODE } from '@/api/http/resultCodes'
import { requestPayment } from '@/platform/pay'
import { auto } from '@/router/navigate'
import { ask } from '@/runtime/dialog'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { useSettingStore } from '@/store/setting'
import { chooseMethod } from './chooseMethod'
import { knownMethods } from './payMethods'
import { untilPaid } from './untilPaid'

/** What is to be paid. Its questions show no messages of the server themselves. */
export interface Bill {
  /** The names of the open ways to pay. */
  methods: string[]
  /** Pays from the balance, or gives what an outside payment needs. */
  pay: (method: PayMethod) => Promise<Answer<{ data: unknown }>>
  /** Succeeds once an outside payment has arrived. */
  check: (method: PayMethod) => Promise<Envelope>
}

const notPaid = { cancelled: '取消支付', failed: '支付失败' }

async function payOutside({ check }: Bill, method: PayMethod, orderInfo: unknown) {
  const outcome = await requestPayment(method, orderInfo)
  if (outcome === 'paid') return untilPaid(() => check(method))
  toast(notPaid[outcome])
  return false
}

async function offerRecharge() {
  const { balance_text, recharge_state } = useSettingStore().systemSetting
  const buttons = recharge_state ? { okText: '立即充值', cancelText: '取消支付' } : { okText: '', cancelText: '确认' }
  if (await ask({ text: `对不起，您的${balance_text}不足请立即进行充值`, ...buttons })) await auto('/pagesMember/recharge/index')
}

/** Lets the buyer pay, in the only way or in one of their choice. True once the money is there. */
export async function pay(bill: Bill): Promise<boolean> {
  const methods = knownMethods(bill.methods)
  if (!methods.length) toast('未开启支付方式')
  const method = methods.length > 1 ? await chooseMethod(methods) : methods[0]
  if (!method) return false

  const answer = await withLoading(bill.pay(method))
  if (ok(answer)) return method === 'balance' || payOutside(bill, method, answer.data)
  if (method === 'balance' && answer.error === BALANCE_TOO_LOW_CODE) {
    await offerRecharge()
    return false
  }
  toast(answer.message || notPaid.failed)
  // Another way may do.
  return methods.length > 1 && pay(bill)
}
