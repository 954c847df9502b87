import type { RefundDetail, RefundRecord } from '@/api/records/refund'
import { dateUtils } from '@/common/date'
import { EXCHANGE } from '../../refundKinds'

const RETURN = 2
const COURIER_ON_ITS_WAY = 2

/** By the status, and where it matters by what was asked for. */
const words: Partial<Record<string, [title: string, note?: string]>> = {
  '-1': ['商家已拒绝'],
  '0': ['发起申请', '等待商家处理'],
  '1': ['商家通过审核', '请发货并填写物流信息'],
  '2/3': ['已退货', '等待商家确认收货'],
  '3/2': ['已退货', '等待商家确认收货'],
  '3/3': ['卖家已发货'],
  '10/1': ['退款成功', '商家已同意退款，款项已原路返回'],
  '11/1': ['退款成功', '商家已同意退款'],
  '10/2': ['退货退款成功', '售后完成'],
  '11/2': ['退货退款成功', '售后完成'],
  '10/3': ['换货成功', '售后完成'],
  '11/3': ['换货成功', '售后完成'],
}

/** How an application stands; `left` is the time that the buyer has to send the goods. */
export function statusWords({ status, refund_type, reject_reason }: RefundRecord, left = '') {
  const [title = '', note = ''] = words[`${status}/${refund_type}`] ?? words[status] ?? []
  if (status === -1) return { title, note: `拒绝理由:${reject_reason}` }
  return { title, note: status === 1 && left ? `请在${left}内发货并填写物流信息` : note }
}

/** When somebody's time runs out, in milliseconds: the buyer's to send the goods, or the merchant's to answer. */
export function deadlineOf({ status, queue_id, timeout_cancel, auto_check_time }: RefundRecord) {
  const time = { 0: auto_check_time, 1: queue_id ? timeout_cancel : '' }[status]
  return time ? dateUtils.parse(time).getTime() : undefined
}

/** The buyer has sent the goods, and the merchant hasn't seen them yet. */
const isSentBack = ({ status, refund_type }: RefundRecord) => (refund_type === EXCHANGE && status === 2) || (refund_type === RETURN && status === 3)

type Action = 'cancel' | 'askPlatform' | 'change' | 'changeParcel' | 'receive'
interface Button {
  name: Action
  text: string
  main?: boolean
  show: (refund: RefundRecord, hasPlatform: boolean) => boolean
}

const buttons: Button[] = [
  {
    name: 'cancel',
    text: '取消申请',
    show: refund => refund.status >= 0 && refund.status < 10
      && !(isSentBack(refund) && refund.freight_insurance_return_id && refund.freight_insurance_return_status === COURIER_ON_ITS_WAY),
  },
  { name: 'askPlatform', text: '申请平台维权', show: ({ status }, hasPlatform) => status === -1 && hasPlatform },
  { name: 'change', text: '修改申请', main: true, show: ({ status }) => status === -1 },
  { name: 'changeParcel', text: '修改快递单号', show: refund => isSentBack(refund) && !refund.freight_insurance_return_id },
  { name: 'receive', text: '确认收货换货物品', main: true, show: ({ status, refund_type }) => status === 3 && refund_type === EXCHANGE },
]

/** What the buyer can do now. `hasPlatform`: the mall takes complaints about its merchants. */
export function refundButtons({ refund, platform_join }: Pick<RefundDetail, 'refund' | 'platform_join'>, is_merchant: boolean) {
  return buttons.filter(({ show }) => show(refund, is_merchant && platform_join))
    .map(({ name, text, main = false }) => ({ name, text, main, disabled: false }))
}
