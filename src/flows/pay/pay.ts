import type { PayMethod } from './payMethods'
import type { Envelope } from '@/api/http/endpoint'
import type { Answer } from '@/api/http/operation'
import { ok } from '@/api/http/operation'
import { BALANCE_SHORT_CODE, BALANCE_TOO_LOW_CODE } from '@/api/http/resultCodes'
import { requestPayment } from '@/platform/pay'
import { auto } from '@/router/navigate'
import { ask } from '@/runtime/dialog'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { useSettingStore } from '@/store/setting'
import { chooseMethod } from './chooseMethod'
import { isOutside, knownMethods } from './payMethods'
import { untilPaid } from './untilPaid'

/** What is to be paid, and what differs from other things. Its calls show no messages of the server themselves. */
export interface Bill {
  /** The names of the open ways to pay. */
  methods: string[]
  /** The shop's own name for paying outside of the app. */
  alias?: string
  /** Tells the server how, and gives what an outside payment needs. */
  pay: (method: PayMethod) => Promise<Answer<{ data: unknown }>>
  /** Succeeds once the money has arrived. */
  check: (method: PayMethod) => Promise<Envelope>
  /** What is paid from the balance is asked for too. */
  checksAll?: boolean
  /** There is nothing left to pay: the server's yes is enough. */
  isFree?: boolean
  /** The buyer is asked before paying this way. */
  question?: (method: PayMethod) => string | undefined
  /** The ways are offered again until it is paid, or the buyer closes them and this says yes. */
  givesUp?: () => Promise<boolean>
}

/**
 * "cancelled": the buyer has given up. "short": there is not enough in the balance. "refused": the server has said why
 * not. "settled": it was paid or closed before. "left": the buyer is on another page. "offline": the money comes by
 * another way, and a proof of it.
 */
export type Ending = 'paid' | 'cancelled' | 'short' | 'refused' | 'settled' | 'left' | 'offline'

const notPaid = { cancelled: '取消支付', failed: '支付失败' }

/** The second code has other reasons too. */
const lacksBalance = ({ error, message }: Envelope) => error === BALANCE_TOO_LOW_CODE || (error === BALANCE_SHORT_CODE && message === '余额不足')

async function offerRecharge(error: number): Promise<Ending> {
  const { balance_text, recharge_state } = useSettingStore().systemSetting
  if (!recharge_state) {
    await ask({ text: `${balance_text}不足`, okText: '', cancelText: '确认' })
    return 'short'
  }
  const question = error === BALANCE_SHORT_CODE
    ? { text: `${balance_text}不足，是否前往充值？` }
    : { text: `对不起，您的${balance_text}不足请立即进行充值`, okText: '立即充值', cancelText: '取消支付' }
  if (!await ask(question)) return 'short'
  await auto('/pagesMember/recharge/index')
  return 'left'
}

async function payBy(bill: Bill, method: PayMethod): Promise<Ending> {
  const question = bill.question?.(method)
  if (question && !await ask({ text: question })) return 'cancelled'
  const answer = await withLoading(bill.pay(method), '支付中')
  if (!ok(answer)) {
    if (method === 'balance' && lacksBalance(answer)) return offerRecharge(answer.error)
    toast(answer.message || notPaid.failed)
    return 'refused'
  }
  if (bill.isFree) return 'paid'
  if (method === 'offline') return 'offline'
  if (!isOutside(method)) return bill.checksAll ? untilPaid(() => bill.check(method), 0) : 'paid'
  const outcome = await requestPayment(method, answer.data)
  if (outcome === 'paid') return untilPaid(() => bill.check(method))
  toast(notPaid[outcome])
  return 'cancelled'
}

/** Lets the buyer pay, in the only way or in one of their choice. */
export async function pay(bill: Bill): Promise<Ending> {
  const { methods: names, alias, givesUp } = bill
  const methods = knownMethods(names)
  if (!methods.length) {
    toast('未开启支付方式')
    return 'refused'
  }
  const isOnly = methods.length === 1
  let method = isOnly ? methods[0] : await chooseMethod(methods, alias)
  for (;;) {
    const ending = method && await payBy(bill, method)
    const mayChange = ending === 'short' || (!isOnly && ending === 'cancelled')
    const isOver = !ending ? !givesUp || await givesUp() : ending === 'refused' ? isOnly : !givesUp || !mayChange
    if (isOver) return ending ?? 'cancelled'
    method = await chooseMethod(methods, alias)
  }
}
