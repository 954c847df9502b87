import type { OrderFacts } from './orderFacts'
import type { OrderDetail } from '@/api/records/orderDetail'

const FOR_EVER = '长期有效'
/** Orders whose codes are used several times, and such goods. */
const [VISIT_ORDER, VISIT_GOODS] = [50, 5]
const RESERVATION = 25
const EXPIRED = -1

/** The code that an order is picked up or used with: whether that still works, and the picture that says why not. */
export function verifyCode({ status, order_type, verify_info }: OrderDetail, { isRefunded }: OrderFacts) {
  if (status === 0 || !verify_info?.code) return
  const { code, status: used } = verify_info
  const isOpen = order_type === VISIT_ORDER ? used === 0 || used === 9 : status === 20
  const stamps = [
    { picture: 'writeoff/nsucess.png', text: '已核销', isMeant: status === 30 && used >= 10 },
    { picture: 'writeoff/back.png', text: '已退款', isMeant: isRefunded && used === 0 },
    { picture: 'writeoff/timeout.png', text: '已过期', isMeant: used === EXPIRED },
  ]
  return { code, isOpen, isUsable: isOpen && used !== EXPIRED, stamp: stamps.find(({ isMeant }) => isMeant) }
}

const spanOf = (from: string, until: string) => from && until ? `${from} 至 ${until}` : FOR_EVER

/** When the code can be used; nothing for goods that are only picked up. */
export function codeValidity({ status, goods_type, form_data, usable, use_start_time, use_end_time, orderGoods: [first] }: OrderDetail, { isRefunded, isLocalLife }: OrderFacts) {
  if (first?.type === VISIT_GOODS) return spanOf(usable.from, usable.until)
  if (!isLocalLife || (status === -1 && isRefunded)) return
  if (goods_type !== RESERVATION) return spanOf(use_start_time, use_end_time)
  return form_data && `${form_data.date} ${form_data.start_time}-${form_data.end_time}`
}

/** The codes of what is used more than once. */
export interface VisitCodes {
  /** How often they can still be used. */
  left: string
  codes: {
    code: string
    state: string
    /** It can't be used any more. */
    isOver: boolean
    /** Where and when it was used. */
    log: { title: string, create_time: string, times?: number }[]
  }[]
}

/** The codes of a store's coupons, once they are paid. */
export function verifyCountList({ goods_type, status, verify_info }: OrderDetail): VisitCodes | undefined {
  if (![20, 23].includes(goods_type) || status < 20 || !verify_info) return
  return {
    left: `${verify_info.can_verify_num}次`,
    codes: verify_info.all_code_log.map(({ verify_code: code, is_verify, is_cancel, is_expir, store_name: title, verify_time: create_time }) => ({
      code,
      state: is_verify ? '已核销' : is_cancel ? '已失效' : is_expir ? '已到期' : '待核销',
      isOver: is_verify || is_cancel || is_expir,
      log: is_verify ? [{ title, create_time }] : [],
    })),
  }
}

/** The codes of goods for several visits. */
export function verifyRecordList({ verify_counting_code, verify_info }: OrderDetail): VisitCodes | undefined {
  if (!verify_counting_code.length) return
  const times = verify_info?.counting_can_use_number ?? 0
  return {
    left: times === -1 ? '无限次' : String(times),
    codes: verify_counting_code.map(({ code, status_text: state, is_used: isOver, log }) => ({ code, state, isOver, log })),
  }
}
